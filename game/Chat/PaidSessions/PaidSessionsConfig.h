#pragma once

#include "game/DataClasses/CharacterInfo/ISwipeableObject.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

struct PaidSessionConfigBySessionId {
    int sessionId = 0;
    int price = 0;
    RECORD(PaidSessionConfigBySessionId, sessionId, price)
};

struct PaidSessionConfigByGroupId {
    std::string groupId;
    int price = 0;
    std::vector<PaidSessionConfigBySessionId> sessionPrices;
    RECORD(PaidSessionConfigByGroupId, groupId, price, sessionPrices)
};

struct PaidSessionConfigByCharacterType {
    CharacterType characterType = CharacterType::Common;
    int price = 0;
    std::vector<PaidSessionConfigBySessionId> sessionPrices;
    RECORD(PaidSessionConfigByCharacterType, characterType, price, sessionPrices)
};

/// What a talk costs that has to be bought, in gems.
struct PaidSessionsConfig : ConfigBase {
    int defaultPrice = 0;
    std::vector<PaidSessionConfigByGroupId> pricesByGroupId;
    std::vector<PaidSessionConfigByCharacterType> pricesByCharacterType;
    RECORD_OF(PaidSessionsConfig, ConfigBase, defaultPrice, pricesByGroupId, pricesByCharacterType)

    static PaidSessionsConfig CreateDefault();

    /// The first entry of the story, else the first one of the character's kind, else the default.
    int GetPaidSessionPrice(const ISwipeableObject& character, int sessionId) const;
};

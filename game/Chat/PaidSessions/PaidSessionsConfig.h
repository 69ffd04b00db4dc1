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

/// The prices of paid sessions, in gems.
struct PaidSessionsConfig : ConfigBase {
    int defaultPrice = 0;
    std::vector<PaidSessionConfigByGroupId> pricesByGroupId;
    std::vector<PaidSessionConfigByCharacterType> pricesByCharacterType;
    RECORD_OF(PaidSessionsConfig, ConfigBase, defaultPrice, pricesByGroupId, pricesByCharacterType)

    static PaidSessionsConfig CreateDefault();

    /// The price of the first entry for the story, else of the first one for the character's kind, else the default.
    int GetPaidSessionPrice(const ISwipeableObject& character, int sessionId) const;
};

/*
 * Looks up the price of a session from the narrowest rule to the widest: the story's entry, the
 * character type's entry, the default. The first matching entry ends the search, even when it has
 * no row for this session.
 */
#include "game/Chat/PaidSessions/PaidSessionsConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

#include <algorithm>

static const ConfigRecord<PaidSessionsConfig> record("paid_sessions_config", "Settings/BalanceConfig",
                                                     "PaidSessionsConfig");

static int FindPriceBySessionId(const auto& entry, int sessionId) {
    const auto row = std::ranges::find(entry.sessionPrices, sessionId, &PaidSessionConfigBySessionId::sessionId);
    // An entry with the price 30 and one row of 80 for session 7 gives 80 for session 7 and 30 for
    // the others.
    return row == entry.sessionPrices.end() ? entry.price : row->price;
}

PaidSessionsConfig PaidSessionsConfig::CreateDefault() {
    PaidSessionsConfig config;
    config.defaultPrice = 50;
    return config;
}

int PaidSessionsConfig::GetPaidSessionPrice(const ISwipeableObject& character, int sessionId) const {
    for (const auto& entry : pricesByGroupId)
        if (entry.groupId == character.GroupId) return FindPriceBySessionId(entry, sessionId);
    for (const auto& entry : pricesByCharacterType)
        if (entry.characterType == character.CharacterType) return FindPriceBySessionId(entry, sessionId);
    return defaultPrice;
}

/*
 * Declares the config records for the deck's settings and first deck, and works out the stubs
 * between two stories.
 */
#include "game/Managers/Deck/SwipesConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

#include <cmath>

static const ConfigRecord<SwipesConfig> swipes("swipes_config", "Settings/BalanceConfig", "SwipesConfig");
static const ConfigRecord<StartCharactersDeck> start("start_characters_deck", "Settings/BalanceConfig",
                                                     "StartCharactersDeckConfig");

int SwipesConfig::StubsFor(int matchedCharacters) const {
    if (matchedCharacters < StartCharacterNumber) return MinimumStubsCount;
    if (matchedCharacters >= EndCharacterNumber) return MaximumStubsCount;
    // The two returns above leave only counts from start to below end, so the divisor is at least
    // 1. With the defaults, 10 matches give 3 + 4 * 7 / 9 = 6.1, rounded to 6.
    const float slope = static_cast<float>(MaximumStubsCount - MinimumStubsCount) /
                        static_cast<float>(EndCharacterNumber - StartCharacterNumber);
    const float freeMember = static_cast<float>(MinimumStubsCount) - slope * static_cast<float>(StartCharacterNumber);
    return static_cast<int>(std::lround(freeMember + slope * static_cast<float>(matchedCharacters)));
}

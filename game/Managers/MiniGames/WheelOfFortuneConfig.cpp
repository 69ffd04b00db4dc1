/*
 * Ties the wheel's settings to their config key and accepts a set only when each sector's currency
 * is known to the game's currency settings.
 */
#include "game/Managers/MiniGames/WheelOfFortuneConfig.h"

#include "game/Currencies/CurrenciesSettings.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"

#include <algorithm>

static const ConfigRecord<WheelOfFortuneConfig> wheelRecord("wheel_of_fortune_config", "Settings/BalanceConfig",
                                                            "WheelOfFortuneConfig");

bool WheelOfFortuneConfig::IsValid() const {
    return std::ranges::all_of(rewards, &CurrenciesSettings::Has, &WheelOfFortuneRewardConfig::type);
}

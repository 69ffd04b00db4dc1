#include "game/Managers/MiniGames/WheelOfFortuneConfig.h"

#include "game/Currencies/CurrenciesSettings.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"

#include <algorithm>

static const ConfigRecord<WheelOfFortuneConfig> wheelRecord("wheel_of_fortune_config", "Settings/BalanceConfig",
                                                            "WheelOfFortuneConfig");

bool WheelOfFortuneConfig::IsPlayable() const {
    const auto isPrize = [](const WheelOfFortuneRewardConfig& sector) {
        return sector.amount >= 0 && CurrenciesSettings::Has(sector.type);
    };
    return isWheelOfFortuneEnabled && spinPrice >= 0 && rewards.size() >= SectorsOnTheWheel &&
           std::ranges::all_of(rewards, isPrize);
}

/*
 * Registers the gender settings as a config record and returns the loaded ones, or the struct's
 * defaults while no balance or config exists.
 */
#include "game/Player/GenderConfig.h"

#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"

static const ConfigRecord<GenderConfig> record(GenderConfig::Key, "Settings/BalanceConfig", "GenderConfig");

const GenderConfig& GenderConfig::Get() {
    static const GenderConfig builtIn;
    const auto* config = Game::GameBalance() ? Game::GameBalance()->GetConfig<GenderConfig>(Key) : nullptr;
    return config ? *config : builtIn;
}

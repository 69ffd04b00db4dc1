/*
 * Registers the sharing settings under one key and reads them back with the same key. Current
 * needs the game balance to exist already, so it can't serve static initialisers.
 */
#include "game/Characters/CharacterProfilesSharingConfig.h"

#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"

static constexpr const char* Key = "character_profiles_sharing_config";
static const ConfigRecord<CharacterProfilesSharingConfig> record(Key, "Settings/BalanceConfig",
                                                                 "CharacterProfilesSharingConfig");

const CharacterProfilesSharingConfig& CharacterProfilesSharingConfig::Current() {
    return *Game::GameBalance()->GetConfig<CharacterProfilesSharingConfig>(Key);
}

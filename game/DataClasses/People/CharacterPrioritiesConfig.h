#pragma once

#include "game/Content/Model/Character/CharacterPriorities.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

/// Replaces the priorities with which the store sorts characters. Other characters keep those of their content.
struct CharacterPrioritiesConfig : ConfigBase {
    CharacterPriorities priorities;
    RECORD_OF(CharacterPrioritiesConfig, ConfigBase, priorities)
};

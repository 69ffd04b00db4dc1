#pragma once

#include "game/Content/Model/Character/CharacterPriorities.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

/// Whom the store shows first, where the studio wants it otherwise than the content says.
struct CharacterPrioritiesConfig : ConfigBase {
    CharacterPriorities priorities;
    RECORD_OF(CharacterPrioritiesConfig, ConfigBase, priorities)
};

#pragma once

#include "game/Content/Model/Character/CharactersManifest.h"

/// Somebody whom the player has matched, and in which story.
struct CharacterMatchVO {
    std::string id;
    std::string groupId;
    ::CharacterType characterType = ::CharacterType::Common;
    RECORD(CharacterMatchVO, id, groupId, characterType)
};

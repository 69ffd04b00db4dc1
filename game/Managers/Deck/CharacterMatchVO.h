#pragma once

#include "game/Content/Model/Character/CharactersManifest.h"

/// A character whom the player has matched, with the story.
struct CharacterMatchVO {
    std::string id;
    std::string groupId;
    ::CharacterType characterType = ::CharacterType::Common;
    RECORD(CharacterMatchVO, id, groupId, characterType)
};

#pragma once

#include "engine/Core/Record.h"

#include <string>
#include <vector>

/// Whom the store shows first.
struct CharacterPriorities {
    std::vector<std::string> premiumCharacterPriorities;
    std::vector<std::string> epicCharacterPriorities;
    RECORD(CharacterPriorities, premiumCharacterPriorities, epicCharacterPriorities)
};

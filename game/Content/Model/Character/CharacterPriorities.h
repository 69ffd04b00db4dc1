#pragma once

#include "engine/Core/Record.h"

#include <string>
#include <vector>

/// The order in which the store shows characters.
struct CharacterPriorities {
    std::vector<std::string> premiumCharacterPriorities;
    std::vector<std::string> epicCharacterPriorities;
    RECORD(CharacterPriorities, premiumCharacterPriorities, epicCharacterPriorities)
};

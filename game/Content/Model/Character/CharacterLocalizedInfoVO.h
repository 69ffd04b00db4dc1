/*
 * A plain record of a character's texts in one language, with a comparison that tells whether two
 * such records read the same.
 */
#pragma once

#include "engine/Core/Record.h"

#include <string>
#include <tuple>
#include <vector>

/// The texts about one character in one language.
struct CharacterLocalizedInfoVO {
    std::string language;
    std::string characterId;
    std::string characterName;
    std::string characterNameShort;
    std::string descriptionShort;
    std::string descriptionLong;
    int age = 0;
    std::vector<std::string> tags;
    RECORD(CharacterLocalizedInfoVO, language, characterId, characterName, characterNameShort, descriptionShort,
           descriptionLong, age, tags)

    /// Compares everything except the name of the language.
    friend bool operator==(const CharacterLocalizedInfoVO& a, const CharacterLocalizedInfoVO& b) {
        // `std::tie` makes a tuple of references, so the strings are compared in place and not
        // copied. The tuples must not outlive `a` and `b`, which holds because they are used up
        // within this function.
        const auto texts = [](const CharacterLocalizedInfoVO& info) {
            return std::tie(info.characterId, info.characterName, info.characterNameShort, info.descriptionShort,
                            info.descriptionLong);
        };
        return texts(a) == texts(b);
    }
};

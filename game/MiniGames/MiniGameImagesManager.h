#pragma once

#include "game/Content/Model/Character/CharactersManifest.h"
#include "game/Player/Gender.h"

#include <optional>
#include <vector>

class CharacterInfo;
class CharacterInfoDB;

/// Draws the characters whose pictures a board shows, from those that match the player's preferences. None repeats
/// before all others were drawn.
class MiniGameImagesManager {
public:
    explicit MiniGameImagesManager(CharacterInfoDB& characterInfoDB);

    /// Parameters left out are the player's own preferences. Null when no character matches.
    CharacterInfo* GetRandomCharacter(std::optional<Gender> gender = {}, std::optional<bool> lgbt = {});
    /// When too few characters match the preferences, the others are drawn as well.
    std::vector<CharacterInfo*> GetRandomUniqueCharacters(int amount, std::optional<Gender> gender = {},
                                                          std::optional<bool> lgbt = {});

private:
    class GenderPreferenceCharactersStorage {
    public:
        void Add(const CharacterInfoVO& character) { _available.push_back(&character); }
        /// Makes sure that so many can be drawn without a repetition, or all there are.
        void EnsureNextUniqueAmount(int amount);
        bool IsEmpty() const { return _available.empty(); }
        const CharacterInfoVO& GetRandomCharacter();

    private:
        std::vector<const CharacterInfoVO*> _available;
        std::vector<const CharacterInfoVO*> _cooldown;
    };

    CharacterInfoDB& _characterInfoDB;
    std::vector<CharacterInfoVO> _everybody;  ///< a copy, since the catalogue is read anew with the language
    GenderPreferenceCharactersStorage _allWomen;
    GenderPreferenceCharactersStorage _straightWomen;
    GenderPreferenceCharactersStorage _allMen;
    GenderPreferenceCharactersStorage _straightMen;
};

#pragma once

#include "game/Content/Model/Character/CharactersManifest.h"
#include "game/Player/Gender.h"

#include <optional>
#include <vector>

class CharacterInfo;
class CharacterInfoDB;

/// Chooses whose pictures a board shows: of those whom the player wants to meet, and nobody again before all others
/// have had their turn.
class MiniGameImagesManager {
public:
    explicit MiniGameImagesManager(CharacterInfoDB& characterInfoDB);

    /// What isn't said is what the player has chosen. Null when there is nobody at all.
    CharacterInfo* GetRandomCharacter(std::optional<Gender> gender = {}, std::optional<bool> lgbt = {});
    /// Fewer only when there are fewer people altogether: then the others come as well.
    std::vector<CharacterInfo*> GetRandomUniqueCharacters(int amount, std::optional<Gender> gender = {},
                                                          std::optional<bool> lgbt = {});

private:
    class GenderPreferenceCharactersStorage {
    public:
        void Add(const CharacterInfoVO& character) { _available.push_back(&character); }
        /// So many can be drawn now without a repetition, or all there are.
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

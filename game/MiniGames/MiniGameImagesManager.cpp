/*
 * Sorts the characters into pools of women and men and draws random ones from them. A pool moves
 * each drawn entry from its available list to its cooldown list, and EnsureNextUniqueAmount brings
 * entries back when a draw needs more than are available. The pools hold pointers into _everybody,
 * so that vector mustn't change after the constructor.
 */
#include "game/MiniGames/MiniGameImagesManager.h"

#include "game/Characters/CharacterInfoDB.h"
#include "game/Game.h"
#include "game/Player/Player.h"
#include "game/Utils/Dice.h"

MiniGameImagesManager::MiniGameImagesManager(CharacterInfoDB& characterInfoDB) : _characterInfoDB(characterInfoDB) {
    if (const auto* everybody = characterInfoDB.GetBiggestManifestCharacters()) _everybody = *everybody;
    for (const CharacterInfoVO& character : _everybody) {
        const bool isWoman = character.sexTag == "female";
        if (!isWoman && character.sexTag != "male") continue;
        (isWoman ? _allWomen : _allMen).Add(character);
        // The wider pools contain these characters too, so a draw with lgbt set to true widens the
        // choice and isn't limited to LGBT characters.
        if (!character.isLgbt) (isWoman ? _straightWomen : _straightMen).Add(character);
    }
}

CharacterInfo* MiniGameImagesManager::GetRandomCharacter(std::optional<Gender> gender, std::optional<bool> lgbt) {
    const auto drawn = GetRandomUniqueCharacters(1, gender, lgbt);
    return drawn.empty() ? nullptr : drawn.front();
}

std::vector<CharacterInfo*> MiniGameImagesManager::GetRandomUniqueCharacters(int amount, std::optional<Gender> gender,
                                                                             std::optional<bool> lgbt) {
    const Gender wanted = gender.value_or(Game::Player()->PreferredGender());
    const bool isLgbt = lgbt.value_or(Game::Player()->IsLgbtPreferred());
    auto& women = isLgbt ? _allWomen : _straightWomen;
    auto& men = isLgbt ? _allMen : _straightMen;
    women.EnsureNextUniqueAmount(amount);
    men.EnsureNextUniqueAmount(amount);

    std::vector<CharacterInfo*> drawn;
    for (int i = 0; i < amount && !(women.IsEmpty() && men.IsEmpty()); ++i) {
        // Without a preference for women or men, chance decides anew for each character.
        const bool wantsWoman = wanted == Gender::Female || (wanted != Gender::Male && Dice::Fraction() > 0.5f);
        // An empty pool is replaced by the other one: if men are wanted and the 2 available are
        // used up, the third drawn is a woman.
        auto& chosen = men.IsEmpty() || (wantsWoman && !women.IsEmpty()) ? women : men;
        drawn.push_back(&_characterInfoDB.GetCharInfoForMiniGames(chosen.GetRandomCharacter()));
    }
    return drawn;
}

void MiniGameImagesManager::GenderPreferenceCharactersStorage::EnsureNextUniqueAmount(int amount) {
    const auto wanted = static_cast<std::size_t>(std::max(amount, 0));
    if (_available.size() >= wanted) return;
    // With 2 available, 8 on cooldown and 9 wanted, the swap gives 8 and 2, and the loop then
    // moves one more over.
    std::swap(_available, _cooldown);
    while (_available.size() < wanted && !_cooldown.empty()) {
        _available.push_back(_cooldown.back());
        _cooldown.pop_back();
    }
}

// The pool mustn't be empty. The result is read from _cooldown, because the erase invalidates the
// iterator.
const CharacterInfoVO& MiniGameImagesManager::GenderPreferenceCharactersStorage::GetRandomCharacter() {
    const auto place = _available.begin() + Dice::Below(static_cast<int>(_available.size()));
    _cooldown.push_back(*place);
    _available.erase(place);
    return *_cooldown.back();
}

/*
 * Fills the saved record once with the characters on offer, as soon as a preferred gender is
 * known, and afterwards only adds to it.
 */
#include "game/Managers/ViewedCharacters/ViewedCharactersManager.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Player/Player.h"
#include "game/Utils/Tirvo.h"

void ViewedCharactersManager::TryFillViewedCharacters() {
    if (_keeper.viewedCharacters) return;
    // Subscribes first: Fill removes the listener again if a gender is already known, and leaves
    // it in place for None.
    _player.OnPreferredGenderChanged.Add(this, &ViewedCharactersManager::Fill);
    Fill(_player.PreferredGender());
}

void ViewedCharactersManager::Fill(Gender preferredGender) {
    if (preferredGender == Gender::None) return;
    _player.OnPreferredGenderChanged.RemoveAllOf(this);
    if (_keeper.viewedCharacters) return;
    _keeper.viewedCharacters.emplace();
    for (const CharacterInfo* character : _provider.GetCharacters())
        _keeper.viewedCharacters->insert(character->Id);
    OnViewedCharactersChanged();
}

// Guards the dereferences in IsViewed and MarkAsViewed, since the record has no value before the
// fill.
bool ViewedCharactersManager::Knows(const CharacterInfo& character) const {
    if (!_provider.IsValid(character)) return false;
    if (!_keeper.viewedCharacters) Tirvo::LogError("ViewedCharacters is null filled on init", LogChannel);
    return _keeper.viewedCharacters.has_value();
}

bool ViewedCharactersManager::IsViewed(const CharacterInfo& character) const {
    return Knows(character) && _keeper.viewedCharacters->contains(character.Id);
}

void ViewedCharactersManager::MarkAsViewed(const CharacterInfo& character) {
    if (!Knows(character)) return;
    _keeper.viewedCharacters->insert(character.Id);
    OnViewedCharactersChanged();
}

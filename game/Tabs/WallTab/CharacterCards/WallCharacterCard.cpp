/*
 * Shows one character on a card that can be filled again with another. The texts follow the
 * character's own update event, while the badge is worked out anew when the card is filled,
 * enabled or marked as viewed.
 */
#include "game/Tabs/WallTab/CharacterCards/WallCharacterCard.h"

#include "engine/Ui/Label.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Managers/ViewedCharacters/ViewedCharactersManager.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"

REGISTER_COMPONENT(WallCharacterCard)

void WallCharacterCard::Init(CharacterInfo& character, ViewedCharactersManager& viewed) {
    // Without this, a refilled card would still react to its former character, and refilling it
    // with the same one would add the handler twice.
    if (_characterInfo) _characterInfo->OnLocalizedInfoUpdated.RemoveAllOf(this);
    _characterInfo = &character;
    _viewedCharactersManager = &viewed;
    character.OnLocalizedInfoUpdated.Add(this, &WallCharacterCard::RefreshTexts);
    _icon->SetupIcon(character);
    RefreshTexts();
    RefreshBadge();
    // Raised last, so that listeners find the character and the texts in place.
    OnInit();
}

CharacterInfo* WallCharacterCard::Character() const {
    return _characterInfo.Get();
}

void WallCharacterCard::MarkViewed() {
    if (!_viewedCharactersManager->IsViewed(*_characterInfo)) _viewedCharactersManager->MarkAsViewed(*_characterInfo);
    RefreshBadge();
}

void WallCharacterCard::RefreshTexts() {
    _nameField->SetText(_characterInfo->CharNameShort);
    _descriptionField->SetText(_characterInfo->DescShort);
}

void WallCharacterCard::RefreshBadge() {
    // The card can be enabled before its first Init, when it has neither a character nor a
    // manager.
    if (_characterInfo) _newBadge->SetActive(!_viewedCharactersManager->IsViewed(*_characterInfo));
}

/*
 * Binds a label to one character at a time. Each update of the character's localized info redraws
 * the name or the loading state.
 */
#include "game/UIElements/People/CharacterNameField.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"

REGISTER_COMPONENT(CharacterNameField)

void CharacterNameField::Init(CharacterInfo& info) {
    Release();
    _info = &info;
    info.OnLocalizedInfoUpdated.Add(this, &CharacterNameField::Refresh);
    Refresh();
}

void CharacterNameField::Release() {
    // Must come before `_info` is cleared, because the subscription is held by the event of the
    // old character.
    if (_info) _info->OnLocalizedInfoUpdated.RemoveAllOf(this);
    _info = nullptr;
}

void CharacterNameField::Refresh() {
    if (!_info) return;
    const bool isKnown = _info->IsLocalizedInfoLoaded();
    if (_loadingAnimation) _loadingAnimation->SetActive(!isKnown);
    _nameText->GetObject().SetActive(isKnown);
    if (isKnown) _nameText->SetText(Name());
}

std::string CharacterNameField::Name() const {
    // This check comes first, so neither the short nor the full name of a blind date is shown.
    if (_checkBlindDate && Game::SwipesManager()->IsBlindDateByCharId(_info->Id)) return Localize("blind_date_name");
    return _useShortName ? _info->CharNameShort : _info->CharName;
}

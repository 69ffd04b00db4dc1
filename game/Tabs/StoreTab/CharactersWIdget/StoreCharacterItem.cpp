/*
 * Shows one character in a cell and reports clicks with the character's id. A cell can be given
 * another character later, so SetCharacter moves the subscription along with the pointer.
 */
#include "game/Tabs/StoreTab/CharactersWIdget/StoreCharacterItem.h"

#include "engine/Ui/Caption.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"

REGISTER_COMPONENT(StoreCharacterItem)

void StoreCharacterItem::OnCreate() {
    _button->OnClick.Add(this, [this] { OnClick(_characterInfo->Id); });
    Game::EpicCharactersManager()->OnPricesChanged.Add(this, &StoreCharacterItem::Refresh);
}

void StoreCharacterItem::SetCharacter(CharacterInfo& characterInfo) {
    // Otherwise the cell would still refresh for a character it no longer shows.
    if (_characterInfo) _characterInfo->OnLocalizedInfoUpdated.RemoveAllOf(this);
    _characterInfo = &characterInfo;
    characterInfo.OnLocalizedInfoUpdated.Add(this, &StoreCharacterItem::Refresh);
    _characterIcon->SetupIcon(characterInfo);
    Refresh();
    // Raised last, so that listeners already find the new character through Character().
    OnCharacterSet();
}

const CharacterInfo* StoreCharacterItem::Character() const {
    return _characterInfo.Get();
}

void StoreCharacterItem::Refresh() {
    // Prices can change before the cell has a character.
    if (!_characterInfo) return;
    const CharacterInfo& info = *_characterInfo;
    _characterName->SetText(info.CharName);
    if (info.IsPremium()) return;
    const std::string sku = Game::EpicCharactersManager()->SelectSku(info, false);
    // Without a price text from the bank, the cell says that the item is unavailable.
    _price->SetText(Game::BankController()->GetPriceText(sku).value_or(Localize("store_unavailable")));
}

#include "game/Screens/EpicCharacter/EpicPriceLabel.h"

#include "game/Managers/EpicCharacters/EpicCharactersManager.h"

REGISTER_COMPONENT(EpicPriceLabel)

void EpicPriceLabel::Show(const CharacterInfo& character, std::string_view price, bool isChosen) {
    const bool isSale = EpicCharactersManager::IsEpicCharactersSaleActual(character);
    _price->SetText(price);
    _price->SetColor(isChosen ? _activeColor : _inactiveColor);
    _icon->SetSprite(isSale ? _iconLiveOpsSaleSprite : _iconVipSprite);
    _icon->SetColor(Style::FindColor(isSale ? "Rose" : "Gold"));
    _icon->GetObject().SetActive(isChosen && (isSale || EpicCharactersManager::HasVipDiscount()));
}

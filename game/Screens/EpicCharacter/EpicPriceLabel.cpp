/*
 * Restyles one price label completely on each call: text, colour and icon all follow from whether
 * the pack is chosen and which discount applies, so a label can be shown again after the choice
 * changes.
 */
#include "game/Screens/EpicCharacter/EpicPriceLabel.h"

#include "game/Managers/EpicCharacters/EpicCharactersManager.h"

#include <fmt/format.h>

REGISTER_COMPONENT(EpicPriceLabel)

void EpicPriceLabel::Show(const CharacterInfo& character, std::string_view price, bool isChosen) {
    const bool isSale = EpicCharactersManager::IsEpicCharactersSaleActual(character);
    _price->SetText(isChosen ? std::string(price) : fmt::format("<s>{}</s>", price));
    _price->SetColor(isChosen ? _activeColor : _inactiveColor);
    _icon->SetSprite(isSale ? _iconLiveOpsSaleSprite : _iconVipSprite);
    // A sale takes precedence over the VIP discount here, as it does for the sprite.
    _icon->SetColor(Style::FindColor(isSale ? "Rose" : "Gold"));
    _icon->GetObject().SetActive(isChosen && (isSale || EpicCharactersManager::HasVipDiscount()));
}

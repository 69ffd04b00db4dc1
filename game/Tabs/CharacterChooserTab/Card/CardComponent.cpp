/*
 * Ties a part of a card to the character of the CardSwiper above it, and calls OnInfoUpdated only
 * while the part is working and the character is loaded.
 */
#include "game/Tabs/CharacterChooserTab/Card/CardComponent.h"

#include "game/DataClasses/CharacterInfo/ISwipeableObjectExtension.h"
#include "game/Tabs/CharacterChooserTab/CardSwiper.h"

REGISTER_COMPONENT(CardComponent)

void CardComponent::OnCreate() {
    _cardSwiper = FindAbove<CardSwiper>();
    if (_cardSwiper) _cardSwiper->OnSwipeableObjectSet.Add(this, &CardComponent::Bind);
}

void CardComponent::Bind(ISwipeableObject& card) {
    // Null for a card without a character; Refresh then does nothing.
    _info = ISwipeableObjectExtension::TryCastToCharacter(&card);
    if (_info) _info->OnUpdated.Add(this, &CardComponent::Refresh);
    Refresh();
}

void CardComponent::Refresh() {
    if (IsWorking() && _info && _info->IsLoaded()) OnInfoUpdated(*_info);
}

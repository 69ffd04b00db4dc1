/*
 * Fills the fields that the deck reads from any card with a feature's configured id and analytics
 * name, and finds its picture.
 */
#include "game/Managers/Deck/SwipeableMechanicObject.h"

#include "engine/Assets/Sprites.h"

SwipeableMechanicObject::SwipeableMechanicObject(MechanicInfo mechanicInfo) : _mechanicInfo(std::move(mechanicInfo)) {
    // Read from the member, as the parameter has been moved from.
    Id = _mechanicInfo.id;
    CharName = _mechanicInfo.analyticsId;
    CharacterType = ::CharacterType::NotCharacter;
}

void SwipeableMechanicObject::Init() {
    OnIconsUpdated();
    OnUpdated();
}

SpriteRef SwipeableMechanicObject::TryGetIcon() {
    return _mechanicInfo.swipeBackIcon.empty() ? nullptr : Sprites::Find(_mechanicInfo.swipeBackIcon);
}

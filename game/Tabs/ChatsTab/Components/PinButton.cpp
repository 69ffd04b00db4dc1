/*
 * Passes a tap on without changing the pin itself. UpdateState must run again after the pin
 * changes, or the old icon and text stay.
 */
#include "game/Tabs/ChatsTab/Components/PinButton.h"

#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/UIElements/TextLocalizer.h"

REGISTER_COMPONENT(PinButton)

void PinButton::OnCreate() {
    _button->OnClick.Add(this, [this] { OnClick(); });
}

void PinButton::UpdateState(const CharacterInfo& character) {
    const bool isPinned = Game::ChatsManager()->IsPinned(character);
    _image->SetSprite(isPinned ? _unpinIcon : _pinIcon);
    _label->Localize(isPinned ? _unpinLocKey : _pinLocKey);
}

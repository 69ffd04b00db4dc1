/*
 * Shows one character and passes a tap on to the callback from the popup. The loading state is
 * checked at the tap, not at the setup, so the icon starts to respond as soon as its picture is
 * ready, without another setup.
 */
#include "game/PopUps/ChatWentOfflinePopup/CharWentOfflinePopupIcon.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"
#include "game/UIElements/People/CharacterNameField.h"

REGISTER_COMPONENT(CharWentOfflinePopupIcon)

void CharWentOfflinePopupIcon::Setup(CharacterInfo& character, bool isPending, std::function<void()> toNewChat) {
    _icon->SetupIcon(character);
    _newRing->SetActive(isPending);
    _nameField->Init(character);
    _blindCover->SetActive(Game::SwipesManager()->IsBlindDateByCharId(character.Id));
    Get<Button>()->OnClick.Add(this, [this, toNewChat = std::move(toNewChat)] {
        if (_icon->State() == LoadingState::Ready) toNewChat();
    });
}

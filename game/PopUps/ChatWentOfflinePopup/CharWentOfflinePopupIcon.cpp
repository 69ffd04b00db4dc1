#include "game/PopUps/ChatWentOfflinePopup/CharWentOfflinePopupIcon.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"

REGISTER_COMPONENT(CharWentOfflinePopupIcon)

void CharWentOfflinePopupIcon::Setup(CharacterInfo& character, bool isPending, std::function<void()> toNewChat) {
    _icon->SetupIcon(character);
    _newRing->SetActive(isPending);
    const auto showName = [this, &character] { _nameText->SetText(character.CharNameShort); };
    showName();
    character.OnUpdated.Add(this, showName);
    Get<Button>()->OnClick.Add(this, [this, toNewChat = std::move(toNewChat)] {
        if (_icon->State() == LoadingState::Ready) toNewChat();
    });
}

/*
 * Offers two ways out: taking the default avatar, or going to the avatars screen.
 */
#include "game/PopUps/People/NewAvatarsPopup.h"

#include "game/Tabs/ProfileTab/ProfileAvatarSelector.h"
#include "game/Tabs/ProfileTab/ProfileTab.h"

REGISTER_COMPONENT(NewAvatarsPopup)

void NewAvatarsPopup::OnStart() {
    Super::OnStart();
    _closeButton->OnClick.Add(this, &NewAvatarsPopup::TakeDefault);
    _goToAvatarsScreenButton->OnClick.Add(this, &NewAvatarsPopup::GoToAvatars);
}

void NewAvatarsPopup::TakeDefault() {
    ProfileAvatarSelector::SetDefaultAvatar();
    CloseScreen();
}

void NewAvatarsPopup::GoToAvatars() {
    ProfileTab* tab = ProfileTab::GoTo();
    // Without a profile tab the popup stays open, so the player can still take the default avatar.
    if (!tab) return;
    tab->OpenAvatarsScreen();
    CloseScreen();
}

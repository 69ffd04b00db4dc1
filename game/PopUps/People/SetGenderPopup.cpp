/*
 * Offers two ways out: accepting everyone, or going to the screen where the preference is set.
 */
#include "game/PopUps/People/SetGenderPopup.h"

#include "game/Game.h"
#include "game/Player/Player.h"
#include "game/Tabs/ProfileTab/ProfileTab.h"

REGISTER_COMPONENT(SetGenderPopup)

void SetGenderPopup::OnStart() {
    Super::OnStart();
    _okButton->OnClick.Add(this, &SetGenderPopup::MeetEveryone);
    _goToMenuButton->OnClick.Add(this, &SetGenderPopup::GoToMenu);
}

void SetGenderPopup::MeetEveryone() {
    Game::Player()->SetPreferredGender(Gender::Everyone);
    CloseScreen();
}

void SetGenderPopup::GoToMenu() {
    ProfileTab* tab = ProfileTab::GoTo();
    // Without a profile tab the popup stays open, and no preference has been set yet.
    if (!tab) return;
    tab->SwitchPreferredGenderScreen();
    CloseScreen();
}

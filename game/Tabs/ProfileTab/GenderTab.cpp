/*
 * Loads the stored gender into the toggle at each showing and, on done, saves the selection before
 * the page closes.
 */
#include "game/Tabs/ProfileTab/GenderTab.h"

#include "game/Game.h"
#include "game/Player/Player.h"

REGISTER_COMPONENT(GenderTab)

void GenderTab::Init() {
    _doneButton->OnClick.Add(this, &GenderTab::Done);
}

void GenderTab::OnEnable() {
    Super::OnEnable();
    _genderToggle->SetupGenderToggles(Game::Player()->PreferredGender());
}

void GenderTab::Done() {
    _genderToggle->SaveSelectedGender();
    Close();
}

/*
 * Creating the popup already counts as having seen the streak info: OnCreate tells the manager
 * before the button is pressed.
 */
#include "game/PopUps/MiniGames/DailyCalendarStreakInfoPopup.h"

#include "game/Game.h"
#include "game/Managers/MiniGames/DailyCalendarManager.h"

REGISTER_COMPONENT(DailyCalendarStreakInfoPopup)

void DailyCalendarStreakInfoPopup::OnCreate() {
    Super::OnCreate();
    _okButton->OnClick.Add(this, &DailyCalendarStreakInfoPopup::CloseScreen);
    Game::DailyCalendarManager()->SetHasSeenStreakInfo();
}

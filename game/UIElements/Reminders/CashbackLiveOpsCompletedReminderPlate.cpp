/*
 * Connects one more button to the plate; a tap on it goes through `Lead` and opens the popup of
 * the cashback event.
 */
#include "game/UIElements/Reminders/CashbackLiveOpsCompletedReminderPlate.h"

#include "game/Game.h"
#include "game/Managers/LiveOpsEvents/CashbackLiveOpsManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"

REGISTER_COMPONENT(CashbackLiveOpsCompletedReminderPlate)

void CashbackLiveOpsCompletedReminderPlate::OnCreate() {
    Super::OnCreate();
    _moreButton->OnClick.Add(this,
                             [this] { Lead([] { Game::EventManager()->CashbackLiveOpsManager()->OpenPopup(); }); });
}

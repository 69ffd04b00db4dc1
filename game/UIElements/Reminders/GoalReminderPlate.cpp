/*
 * Provides what plates for claimable goals share: a sign, a title, a claim button with its reward,
 * and the way to the activities page. A derived plate calls `ShowGoal` while it is filled,
 * overrides `Claim` for the tap, and calls `SwitchClaimOff` once the goal counts as claimed.
 */
#include "game/UIElements/Reminders/GoalReminderPlate.h"

#include "engine/Ui/Caption.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/ActivitiesScreen.h"
#include "game/Screens/WheelOfFortune/WheelOfFortuneScreen.h"
#include "game/UIElements/Currency/CurrencyItem.h"

REGISTER_COMPONENT(GoalReminderPlate)

void GoalReminderPlate::OnCreate() {
    Super::OnCreate();
    _claimButton->OnClick.Add(this, [this] {
        if (!IsClosing()) Claim();
    });
}

void GoalReminderPlate::ShowGoal(std::string_view icon, const std::string& title, bool isReadyToClaim, Reward reward,
                                 BoosterUnits boosterUnits) {
    _sign->SetIcon(Sprites::Find(icon));
    _title->SetText(title);
    _claimButton->GetObject().SetActive(isReadyToClaim);
    // Plates are reused, so this undoes a `SwitchClaimOff` from an earlier reminder.
    _claimButton->SetInteractable(true);
    _claimReward->SetReward(reward.ConvertIfNeeded(), true, false, boosterUnits);
}

void GoalReminderPlate::SwitchClaimOff() {
    _claimButton->SetInteractable(false);
}

ActivitiesScreen* GoalReminderPlate::OpenActivities() {
    ScreenManager& screens = *Game::ScreenManager();
    // Checks the whole set of screens, not just the top one, so a wheel beneath another page also
    // blocks the way. Callers must test the result for null.
    if (screens.HasScreen<WheelOfFortuneScreen>()) return nullptr;
    auto* top = dynamic_cast<ActivitiesScreen*>(screens.GetTopScreen());
    return top ? top : screens.CreateScreen<ActivitiesScreen>();
}

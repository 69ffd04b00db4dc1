/*
 * Shows the number of missing gems and moves the bar from the previous amount to the current one.
 * A tap opens the popup of the event, unless a wheel screen is present.
 */
#include "game/UIElements/Reminders/CashbackLiveOpsProgressReminderPlate.h"

#include "engine/Ui/Label.h"
#include "engine/Ui/ProgressBar.h"
#include "game/Game.h"
#include "game/Managers/LiveOpsEvents/CashbackLiveOpsManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/WheelOfFortune/BaseWheelScreen.h"

REGISTER_COMPONENT(CashbackLiveOpsProgressReminderPlate)

bool CashbackLiveOpsProgressReminderPlate::InitControls() {
    const auto* progress = Reminder().TryGetReminderObject<CashbackLiveOpsProgressReminderData>();
    // `partOf` divides by the goal, so a goal of zero or less is refused here.
    if (!progress || progress->gemsGoal <= 0) return false;
    const auto partOf = [progress](int gems) {
        // With a goal of 200, 80 gems give 0.4, and 250 gives a full bar.
        return Clamp01(static_cast<float>(gems) / static_cast<float>(progress->gemsGoal));
    };
    const int left = std::max(0, progress->gemsGoal - progress->currentGemsCount);
    _description->SetText(Localize("cashback_push1", {{"num", left}}));
    // Sets the old amount first, so that the delayed move starts from there and shows what was
    // gained.
    _progressBar->SetValue(partOf(progress->previousGemsCount));
    _progressBar->MoveTo(partOf(progress->currentGemsCount))->SetDelay(_progressTweenDelay);
    return true;
}

void CashbackLiveOpsProgressReminderPlate::OnButtonClicked() {
    Lead([] {
        if (!Game::ScreenManager()->HasScreen<BaseWheelScreen>())
            Game::EventManager()->CashbackLiveOpsManager()->OpenPopup();
    });
}

/*
 * Fills the plate from the achievement in the reminder and follows claims while the plate is
 * enabled. The manager's event switches the claim off and redraws the stars, wherever the claim
 * was made. A claim made here also closes the plate once it is done.
 */
#include "game/UIElements/Reminders/AchievementCompletedReminderPlate.h"

#include "engine/Ui/ProgressBar.h"
#include "game/AchievementsSystem/AchievementsManager.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/Screens/ActivitiesScreen.h"
#include "game/UIElements/Goals/AchievementStars.h"

REGISTER_COMPONENT(AchievementCompletedReminderPlate)

bool AchievementCompletedReminderPlate::InitControls() {
    const auto* achievement = Reminder().TryGetReminderObject<Achievement>();
    const AchievementSettingsData* settings = achievement ? achievement->Settings() : nullptr;
    // The label and icon come from the settings, so a reminder without an achievement or its
    // settings is refused before anything is shown or reported.
    if (!settings) return false;
    ShowGoal(settings->_icon, settings->WriteLabel(achievement->TargetCount()), achievement->IsReadyToClaim(),
             achievement->Reward());
    _stars->Show(*achievement);
    _progressBar->SetValue(achievement->CurrentProgress() / achievement->TargetCount());
    Game::AnalyticsController()->SendEvent("achievement_reminder", "achievement_id", achievement->Id());
    return true;
}

void AchievementCompletedReminderPlate::OnEnable() {
    Game::AchievementsManager()->OnAchievementClaimed.Add(this, [this](const std::string& id) {
        const auto* achievement = Reminder().TryGetReminderObject<Achievement>();
        // The reminder can stop yielding its achievement while the plate is open, and then there
        // is nothing left to show.
        if (!achievement) return Close();
        if (achievement->Id() != id) return;
        SwitchClaimOff();
        _stars->Show(*achievement);
    });
}

void AchievementCompletedReminderPlate::OnDisable() {
    Game::AchievementsManager()->OnAchievementClaimed.RemoveAllOf(this);
}

void AchievementCompletedReminderPlate::OnButtonClicked() {
    Lead([] {
        if (auto* activities = OpenActivities()) activities->OpenAchievements();
    });
}

void AchievementCompletedReminderPlate::Claim() {
    const auto* shown = Reminder().TryGetReminderObject<Achievement>();
    // Claiming needs an achievement that can be changed, so the manager is asked for it by the id
    // of the one shown.
    Achievement* achievement = shown ? Game::AchievementsManager()->TryGetAchievementById(shown->Id()) : nullptr;
    if (!achievement) return;
    // The claim may finish after the plate is gone, so the callback holds a `Ref` and checks it
    // instead of using `this`.
    AchievementsManager::ClaimReward(*achievement, "achievement_reminder_reward", [plate = Ref(this)] {
        if (plate) plate->Close();
    });
}

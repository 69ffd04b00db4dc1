/*
 * Shows a quest with its progress and lets the player claim its reward on the plate. The quest is
 * looked up through the reminder each time it is needed instead of being stored, because the
 * quests can be replaced while the plate is visible. Events of the quests manager lead to that
 * lookup, which closes the plate or switches its claim button off.
 */
#include "game/UIElements/Reminders/QuestCompletedReminderPlate.h"

#include "engine/Ui/ProgressBar.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Quests/QuestsManager.h"
#include "game/Screens/ActivitiesScreen.h"

#include <fmt/format.h>

REGISTER_COMPONENT(QuestCompletedReminderPlate)

bool QuestCompletedReminderPlate::InitControls() {
    const QuestsManager& quests = *Game::QuestsManager();
    const auto* quest = Reminder().TryGetReminderObject<Quest>();
    const QuestSettingsData* settings = quest ? quests.GetQuestSettingsById(quest->Id()) : nullptr;
    // Covers both a quest that is gone and one without settings; `Show` then hides the plate, and
    // no analytics event is sent.
    if (!settings) return false;
    ShowGoal(settings->Icon, quests.GetQuestLocalizedTitle(quest->Id()), quest->IsReadyToClaim(), quest->reward,
             quest->boosterUnits);
    // The casts keep the fraction: 3 of 5 gives 0.6, where integers would give 0.
    _progressSlider->SetValue(static_cast<float>(quest->Counter()) / static_cast<float>(quest->TargetCount()));
    _progressText->SetText(fmt::format("{}/{}", quest->Counter(), quest->TargetCount()));
    Game::AnalyticsController()->SendEvent("dailyquest_popup", "questname", quest->Id());
    return true;
}

void QuestCompletedReminderPlate::OnEnable() {
    const auto follow = [this] {
        const auto* quest = Reminder().TryGetReminderObject<Quest>();
        if (!quest) return Close();  // a new day has replaced the quests
        if (quest->IsClaimed()) SwitchClaimOff();
    };
    Game::QuestsManager()->OnNumOfCompletedQuestsChanged.Add(this, follow);
    Game::QuestsManager()->OnQuestsActualized.Add(this, follow);
}

void QuestCompletedReminderPlate::OnDisable() {
    Game::QuestsManager()->OnNumOfCompletedQuestsChanged.RemoveAllOf(this);
    Game::QuestsManager()->OnQuestsActualized.RemoveAllOf(this);
}

void QuestCompletedReminderPlate::OnButtonClicked() {
    Lead([] {
        if (auto* activities = OpenActivities()) activities->OpenQuests();
    });
}

// Analytics hears of the claim only if the manager accepts it. The button isn't switched off here;
// that is left to the handlers from `OnEnable`, which also notice a claim made on another page.
void QuestCompletedReminderPlate::Claim() {
    const Ref quest = Reminder().TryGetReminderObject<Quest>();
    if (quest && Game::QuestsManager()->ClaimQuestReward(quest->Id(), "quest_reminder_reward"))
        Game::AnalyticsController()->SendEvent("dailyquest_reward_claim", "questname", quest->Id());
}

/*
 * Shows one quest as a goal row and handles its two actions, claiming and going to the quest. Init
 * can be called again with another quest, so both actions copy _handledQuest first and then work
 * with the copy.
 */
#include "game/Tabs/DailyQuestsTab/DailyQuestUIElement.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Quests/QuestsManager.h"
#include "game/Screens/ActivitiesScreen.h"

REGISTER_COMPONENT(DailyQuestUIElement)

GoalRow::State DailyQuestUIElement::StateOf(const Quest& quest) {
    // Claimed is tested first, because a claimed quest can also count as completed and would then
    // look ready to claim.
    return quest.IsClaimed() ? State::Completed : quest.IsCompleted() ? State::ReadyToClaim : State::InProgress;
}

void DailyQuestUIElement::Init(const QuestSettingsData& settings, const std::string& title, Quest& quest) {
    _handledQuest = &quest;
    GetObject().SetName(quest.Id());
    ShowGoal(StateOf(quest), settings.Icon, title);
    ShowReward(StateOf(quest), quest.reward, quest.boosterUnits);
    // A completed quest shows words in place of its counter.
    if (quest.IsCompleted()) return ShowDone(quest.IsClaimed() ? "quest_done_for_today" : "quest_done");
    ShowProgress(static_cast<float>(quest.Counter()), static_cast<float>(quest.TargetCount()));
}

void DailyQuestUIElement::Claim() {
    // The claim sorts the rows, and this row then shows another quest.
    const Ref<Quest> quest = _handledQuest;
    // The event is sent only if the claim succeeded.
    if (quest && Game::QuestsManager()->ClaimQuestReward(quest->Id()))
        Game::AnalyticsController()->SendEvent("dailyquest_reward_claim", "questname", quest->Id());
}

void DailyQuestUIElement::GoTo() {
    const Ref<Quest> quest = _handledQuest;
    if (!quest || !quest->IsGoToAvailable()) return;
    auto* activities = dynamic_cast<ActivitiesScreen*>(Game::ScreenManager()->GetTopScreen());
    // The cast gives null when the top screen is of another kind, and then nothing is closed
    // before going to the quest.
    if (activities && quest->IsNeedToCloseDailyQuestsScreenOnGoTo()) activities->CloseScreen();
    quest->GoTo();
}

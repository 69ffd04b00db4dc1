/*
 * Fills one goal row from an achievement. Init derives the state first, since it decides how the
 * icon, the label and the reward are shown, and keeps a reference to the achievement. Claim hands
 * that reference to the manager, so Init must have run before it.
 */
#include "game/Tabs/AchievementsTab/AchievementUIElement.h"

#include "game/AchievementsSystem/AchievementsManager.h"

REGISTER_COMPONENT(AchievementUIElement)

GoalRow::State AchievementUIElement::StateOf(const Achievement& achievement) {
    if (achievement.IsTotallyCompleted()) return State::Completed;
    return achievement.IsCompleted() ? State::ReadyToClaim : State::InProgress;
}

void AchievementUIElement::Init(Achievement& achievement) {
    _achievement = &achievement;
    GetObject().SetName(achievement.Id());
    const AchievementSettingsData& settings = *achievement.Settings();
    const float target = achievement.TargetCount();
    const State state = StateOf(achievement);
    ShowGoal(state, settings._icon, settings.WriteLabel(target));
    ShowReward(state, achievement.Reward());
    _stars->Show(achievement);
    // A completed row ends here with its closing words, so it gets no progress.
    if (state == State::Completed) return ShowDone("achievement_all_stars");
    ShowProgress(achievement.CurrentProgress(), target);
}

void AchievementUIElement::Claim() {
    AchievementsManager::ClaimReward(*_achievement);
}

/*
 * Adds an achievement's stars and progress bar to the goal plate, and overrides the steps that
 * fill it, follow claims, handle a tap and claim the reward.
 */
#pragma once

#include "game/UIElements/Reminders/GoalReminderPlate.h"

class AchievementStars;
class ProgressBar;

/// The plate for a completed level of an achievement.
class AchievementCompletedReminderPlate : public GoalReminderPlate {
    COMPONENT(AchievementCompletedReminderPlate, GoalReminderPlate, _stars, _progressBar)

protected:
    bool InitControls() override;
    void OnEnable() override;
    void OnDisable() override;
    void OnButtonClicked() override;
    void Claim() override;

private:
    Ref<AchievementStars> _stars;
    Ref<ProgressBar> _progressBar;
};

/*
 * Adds a progress bar and a counter text to the goal plate, and overrides its hooks to fill,
 * follow and claim one quest.
 */
#pragma once

#include "game/UIElements/Reminders/GoalReminderPlate.h"

class ProgressBar;

/// The plate for a completed daily quest.
class QuestCompletedReminderPlate : public GoalReminderPlate {
    COMPONENT(QuestCompletedReminderPlate, GoalReminderPlate, _progressSlider, _progressText)

protected:
    bool InitControls() override;
    void OnEnable() override;
    void OnDisable() override;
    void OnButtonClicked() override;
    void Claim() override;

private:
    Ref<ProgressBar> _progressSlider;
    Ref<Label> _progressText;
};

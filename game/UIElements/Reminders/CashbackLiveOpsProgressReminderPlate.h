#pragma once

#include "game/UIElements/Reminders/ReminderPlate.h"

class Label;
class ProgressBar;

/// The plate that shows how many gems are missing to the goal of the cashback event.
class CashbackLiveOpsProgressReminderPlate : public ReminderPlate {
    COMPONENT(CashbackLiveOpsProgressReminderPlate, ReminderPlate, _description, _progressBar, _progressTweenDelay)

protected:
    bool InitControls() override;
    void OnButtonClicked() override;

private:
    Ref<Label> _description;
    Ref<ProgressBar> _progressBar;
    double _progressTweenDelay = 0.5;
};

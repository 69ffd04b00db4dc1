#pragma once

#include "game/UIElements/Reminders/ReminderPlate.h"

/// Enough gems are spent, and some of them come back.
class CashbackLiveOpsCompletedReminderPlate : public ReminderPlate {
    COMPONENT(CashbackLiveOpsCompletedReminderPlate, ReminderPlate, _moreButton)

protected:
    void OnCreate() override;

private:
    Ref<Button> _moreButton;
};

#pragma once

#include "game/UIElements/Reminders/ReminderPlate.h"

/// The plate for the reached goal of the cashback event.
class CashbackLiveOpsCompletedReminderPlate : public ReminderPlate {
    COMPONENT(CashbackLiveOpsCompletedReminderPlate, ReminderPlate, _moreButton)

protected:
    void OnCreate() override;

private:
    Ref<Button> _moreButton;
};

#pragma once

#include "game/UIElements/Reminders/ReminderPlate.h"

class Label;

/// What some days of gifts have brought: to a VIP how many times more that was, and to others what VIP would pay.
class SubscriptionReminderPlate : public ReminderPlate {
    COMPONENT(SubscriptionReminderPlate, ReminderPlate, _title, _message, _actionButton)

protected:
    void OnCreate() override;
    bool InitControls() override;
    void OnDisable() override;

private:
    Ref<Label> _title;
    Ref<Label> _message;
    Ref<Button> _actionButton;  ///< not for who has VIP
};

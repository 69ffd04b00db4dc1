#pragma once

#include "game/UIElements/Reminders/ReminderPlate.h"

class Label;

/// The plate that compares the gems of some days of gifts with VIP: how many times more VIP gave, or would have paid.
class SubscriptionReminderPlate : public ReminderPlate {
    COMPONENT(SubscriptionReminderPlate, ReminderPlate, _title, _message, _actionButton, _vipLook)

protected:
    void OnCreate() override;
    bool InitControls() override;
    void OnDisable() override;

private:
    Ref<Label> _title;
    Ref<Label> _message;
    Ref<Button> _actionButton;  ///< hidden with VIP
    Ref<Object> _vipLook;       ///< shown with VIP
};

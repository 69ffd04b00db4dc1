#pragma once

#include "engine/Scene/Component.h"

/// Schedules a notification of each kind for ten seconds from now.
class NotificationCheats : public Component {
    COMPONENT(NotificationCheats, Component, _buttonsRoot)

protected:
    void OnEnable() override;

private:
    Ref<Object> _buttonsRoot;
};

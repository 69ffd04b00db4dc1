#pragma once

#include "engine/Scene/Object.h"

/// The arrow that leads to a second look at the card that got the last "no". It sits beside a button.
class SwipeBackButton : public Component {
    COMPONENT(SwipeBackButton, Component)

public:
    /// It stays hidden all the same while there is nothing to take back.
    void UpdateSwipeBackButton(bool isNeedToShow);

protected:
    void OnCreate() override;
};

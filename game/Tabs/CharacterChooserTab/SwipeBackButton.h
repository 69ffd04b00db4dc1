#pragma once

#include "engine/Scene/Object.h"

/// The arrow that leads to a second look at the card that got the last "no". It sits beside a button.
class SwipeBackButton : public Component {
    COMPONENT(SwipeBackButton, Component, _way)

public:
    /// It stays hidden all the same while there is nothing to take back.
    void UpdateSwipeBackButton(bool isNeedToShow);
    /// On a card, whose corner the icons of the offers take while there are some.
    void MakeWay(bool isForIcons);

protected:
    void OnCreate() override;

private:
    Vec2 _way;  ///< how far it goes then
    bool _isAside = false;
};

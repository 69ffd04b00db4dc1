#pragma once

#include "engine/Scene/Object.h"

/// Opens the screen that takes the last declined card back. It needs a `Button` on the same object.
class SwipeBackButton : public Component {
    COMPONENT(SwipeBackButton, Component, _way)

public:
    /// The button stays hidden while there is no card to take back.
    void UpdateSwipeBackButton(bool isNeedToShow);
    /// Moves the button of a card aside while the icons of the offers are in its corner.
    void MakeWay(bool isForIcons);

protected:
    void OnCreate() override;

private:
    Vec2 _way;  ///< how far it moves aside
    bool _isAside = false;
};

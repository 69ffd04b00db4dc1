#pragma once

#include "engine/Scene/Object.h"

/// One of several pages of a screen. Its screen tells it whether it is looked at.
class BaseTab : public Component {
    COMPONENT(BaseTab, Component)

public:
    void SetFocus(bool hasFocus);
    void GoToFocusEnter();
    /// Another tab takes its place; this one goes.
    virtual void LeaveTab();

    virtual void OnTabFocusEnter();
    virtual void OnTabFocusLeave() { _isActive = false; }

protected:
    void OnStart() override { GoToFocusEnter(); }
    virtual void BeforeDestroy() {}

private:
    bool _isActive = false;
};

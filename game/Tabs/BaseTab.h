#pragma once

#include "engine/Scene/Object.h"

/// One of several pages of a screen, which tells the page when it is shown and hidden.
class BaseTab : public Component {
    COMPONENT(BaseTab, Component)

public:
    void SetFocus(bool hasFocus);
    void GoToFocusEnter();
    /// Called when another tab is selected.
    virtual void LeaveTab();

    virtual void OnTabFocusEnter();
    virtual void OnTabFocusLeave() { _isActive = false; }

protected:
    void OnStart() override { GoToFocusEnter(); }
    virtual void BeforeDestroy() {}

private:
    bool _isActive = false;
};

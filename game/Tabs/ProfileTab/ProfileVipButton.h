#pragma once

#include "engine/Ui/Label.h"

/// How VIP stands: an invitation, the time that is left, or for ever.
class ProfileVipButton : public Component {
    COMPONENT(ProfileVipButton, Component, _inactiveRoot, _activeRoot, _infiniteGold, _activeGold, _activeSilver,
              _timeLeftText)

protected:
    void OnEnable() override { Refresh(); }
    void OnUpdate() override { Refresh(); }

private:
    void Refresh();

    Ref<Object> _inactiveRoot, _activeRoot, _infiniteGold, _activeGold, _activeSilver;
    Ref<Label> _timeLeftText;
};

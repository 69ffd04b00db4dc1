#pragma once

#include "engine/Ui/Label.h"

/// Shows the state of VIP on the profile: an offer, the time left, or that VIP doesn't end.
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

#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

/// The base of the two popups about the reward for signing in. Shows the gems and the mascot.
class BindRewardPopup : public PopupScreen {
    COMPONENT(BindRewardPopup, PopupScreen, _gemsReward, _mascotMan, _mascotWoman)

protected:
    void OnStart() override;

private:
    Ref<Label> _gemsReward;
    Ref<Object> _mascotMan;
    Ref<Object> _mascotWoman;
};

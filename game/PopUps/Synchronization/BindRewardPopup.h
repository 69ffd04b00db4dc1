#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

/// What the two popups about the present for signing in share: its gems, and Vori dressed for the player.
class BindRewardPopup : public PopupScreen {
    COMPONENT(BindRewardPopup, PopupScreen, _gemsReward, _mascotMan, _mascotWoman)

protected:
    void OnStart() override;

private:
    Ref<Label> _gemsReward;
    Ref<Object> _mascotMan;
    Ref<Object> _mascotWoman;
};

#pragma once

#include "game/Screens/PopupScreen.h"

class Label;
class RewardsContainer;

/// Lists the rewards that can be in the boxes of "Lucky hand".
class LuckyHandBonusInfoPopup : public PopupScreen {
    COMPONENT(LuckyHandBonusInfoPopup, PopupScreen, _okButton, _rewardContainer, _text)

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    Ref<Button> _okButton;
    Ref<RewardsContainer> _rewardContainer;
    Ref<Label> _text;
};

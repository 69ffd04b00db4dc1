#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

/// Lists the multipliers of "Three alike" by picture.
class SlotMachineRewardsInfoPopup : public PopupScreen {
    COMPONENT(SlotMachineRewardsInfoPopup, PopupScreen, _multipliers, _okButton)

protected:
    void OnCreate() override;

private:
    std::vector<Ref<Label>> _multipliers;
    Ref<Button> _okButton;
};

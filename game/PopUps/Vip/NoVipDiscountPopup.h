#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

/// Tells what VIP would take off the price of an epic or ultimate person, and leads to it.
class NoVipDiscountPopup : public PopupScreen {
    COMPONENT(NoVipDiscountPopup, PopupScreen, _headerText, _moreInfoButton)

public:
    /// In percent.
    void Init(int discount);

protected:
    void OnCreate() override;

private:
    void ShowVipStatusInfo();

    Ref<Label> _headerText;
    Ref<Button> _moreInfoButton;
};

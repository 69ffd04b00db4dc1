#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

/// Shows the discount on epic and ultimate characters that VIP brings, with a button that opens the VIP page.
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

#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

/// Tells a VIP that epic and ultimate people are cheaper already.
class HasVipDiscountPopup : public PopupScreen {
    COMPONENT(HasVipDiscountPopup, PopupScreen, _bodyText)

public:
    /// In percent.
    void Init(int discount);

private:
    Ref<Label> _bodyText;
};

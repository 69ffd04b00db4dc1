#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

/// Tells players with VIP that epic and ultimate characters are cheaper for them.
class HasVipDiscountPopup : public PopupScreen {
    COMPONENT(HasVipDiscountPopup, PopupScreen, _bodyText)

public:
    /// In percent.
    void Init(int discount);

private:
    Ref<Label> _bodyText;
};

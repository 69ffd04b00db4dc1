#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

class BenefitsWidget;
class LocalizedTimer;
class Toggle;

/// Sells VIP for good at the price of its offer, and goes with it.
class PerpetualSubscriptionOfferPopup : public PopupScreen {
    COMPONENT(PerpetualSubscriptionOfferPopup, PopupScreen, _endsInTimer, _benefitsWidget, _buyButton, _usualPriceText,
              _discountText, _dontRemindTodayToggle)

public:
    /// For who has asked for it.
    void DisableDontRemindToggle();

protected:
    void OnStart() override;

private:
    Ref<LocalizedTimer> _endsInTimer;
    Ref<BenefitsWidget> _benefitsWidget;
    Ref<Button> _buyButton;
    Ref<Label> _usualPriceText;
    Ref<Label> _discountText;
    Ref<Toggle> _dontRemindTodayToggle;
};

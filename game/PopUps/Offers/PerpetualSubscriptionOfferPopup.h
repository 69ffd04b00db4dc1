#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

class BenefitsWidget;
class LocalizedTimer;
class Toggle;

/// Sells VIP for good at a lower price. It closes when the offer ends.
class PerpetualSubscriptionOfferPopup : public PopupScreen {
    COMPONENT(PerpetualSubscriptionOfferPopup, PopupScreen, _endsInTimer, _benefitsWidget, _buyButton, _usualPriceText,
              _discountText, _dontRemindTodayToggle)

public:
    /// Hides the switch that keeps the popup away for the day, when the player has opened it.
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

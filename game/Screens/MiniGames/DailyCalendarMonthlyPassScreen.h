#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Caption.h"
#include "game/Screens/BaseScreen.h"

class BenefitsWidget;
class TextLocalizer;

/// Sells the calendar's pass, which makes claims free and multiplies the rewards, or shows until when it runs.
class DailyCalendarMonthlyPassScreen : public BaseScreen {
    COMPONENT(DailyCalendarMonthlyPassScreen, BaseScreen, _closeButton, _activateButton, _restorePurchasesButton,
              _benefitsWidget, _passMultiplierTexts, _inactivePassElements, _activePassElements, _discount,
              _validUntilText, _manageSubscriptionsButton, _termsOfUseButton, _subscriptionTermsButton,
              _privacyPolicyButton)

public:
    /// Offers the pass at the discount that can follow a full week.
    void SetHasDiscount(bool hasDiscount);

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    void UpdateState();
    void ShowDiscount();
    void ShowPrice();
    void OnActivateClicked();

    Ref<Button> _closeButton;
    Ref<Button> _activateButton;
    Ref<Button> _restorePurchasesButton;
    Ref<BenefitsWidget> _benefitsWidget;
    std::vector<Ref<Label>> _passMultiplierTexts;
    std::vector<Ref<Object>> _inactivePassElements;
    std::vector<Ref<Object>> _activePassElements;
    Ref<Caption> _discount;
    Ref<Label> _validUntilText;
    Ref<Button> _manageSubscriptionsButton;
    Ref<Button> _termsOfUseButton;
    Ref<Button> _subscriptionTermsButton;
    Ref<Button> _privacyPolicyButton;

    bool _hasDiscount = false;
};

#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

class BenefitsWidget;

/// A text of the caller above the list of the gold VIP's benefits.
class VipWithBenefitsPopup : public PopupScreen {
    COMPONENT(VipWithBenefitsPopup, PopupScreen, _bodyText, _benefitsWidget)

public:
    void Setup(std::string_view bodyText) { _bodyText->SetText(bodyText); }

protected:
    void OnStart() override;
    virtual void Fill(BenefitsWidget& benefits) const;

private:
    Ref<Label> _bodyText;
    Ref<BenefitsWidget> _benefitsWidget;
};

/// The same for the silver VIP.
class SilverVipWithBenefitsPopup : public VipWithBenefitsPopup {
    COMPONENT(SilverVipWithBenefitsPopup, VipWithBenefitsPopup)

protected:
    void Fill(BenefitsWidget& benefits) const override;
};

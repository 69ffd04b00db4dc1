#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"

class BenefitsWidget;

/// The silver half of the VIP page: what there is to buy or, while it runs, how long that lasts.
class SilverVipTab : public Component {
    COMPONENT(SilverVipTab, Component, _silverBenefitsWidget, _choice, _renewButton, _activeVipRoot,
              _totalActiveDaysText, _endsInText)

protected:
    void OnStart() override;
    void OnUpdate() override { Refresh(); }

private:
    void Refresh();

    Ref<BenefitsWidget> _silverBenefitsWidget;
    Ref<Object> _choice;
    Ref<Button> _renewButton;
    Ref<Object> _activeVipRoot;
    Ref<Label> _totalActiveDaysText;
    Ref<Label> _endsInText;
};

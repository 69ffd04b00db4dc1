#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"

class BenefitsWidget;

/// The silver tab of the VIP page: the options to buy or, while the silver VIP runs, its time left.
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

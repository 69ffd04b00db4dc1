#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

class BenefitsWidget;
class LocalizedTimer;

/// Says that the silver VIP ends soon or has ended. The text changes when it ends while the popup is open.
class SilverVipEndPopup : public PopupScreen {
    COMPONENT(SilverVipEndPopup, PopupScreen, _silverBenefitsWidget, _infoText, _renewButton, _timer)

protected:
    void OnStart() override;

private:
    void UpdatePopupState();
    void OnRenewClicked();

    Ref<BenefitsWidget> _silverBenefitsWidget;
    Ref<Label> _infoText;
    Ref<Button> _renewButton;
    Ref<LocalizedTimer> _timer;
};

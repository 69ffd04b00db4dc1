#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

class BenefitsWidget;
class LocalizedTimer;

/// The silver VIP is about to end, or has ended; it turns from the one into the other while it is open.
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

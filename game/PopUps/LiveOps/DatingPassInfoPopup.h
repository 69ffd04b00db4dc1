#pragma once

#include "game/Screens/PopupScreen.h"

class LocalizedTimer;

/// Introduces the dating passes. It is shown once.
class DatingPassInfoPopup : public PopupScreen {
    COMPONENT(DatingPassInfoPopup, PopupScreen, _timer, _letsGoButton)

protected:
    void OnStart() override;

private:
    void OnLetsGoClick();

    Ref<LocalizedTimer> _timer;
    Ref<Button> _letsGoButton;
};

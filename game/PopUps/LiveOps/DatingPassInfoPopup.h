#pragma once

#include "game/Screens/PopupScreen.h"

class LocalizedTimer;

/// Tells once that there are passes.
class DatingPassInfoPopup : public PopupScreen {
    COMPONENT(DatingPassInfoPopup, PopupScreen, _timer, _letsGoButton)

protected:
    void OnStart() override;

private:
    void OnLetsGoClick();

    Ref<LocalizedTimer> _timer;
    Ref<Button> _letsGoButton;
};

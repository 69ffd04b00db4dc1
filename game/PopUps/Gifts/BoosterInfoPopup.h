#pragma once

#include "game/Screens/PopupScreen.h"
#include "game/UIElements/TextLocalizer.h"

/// Says that a booster has come, and what it does.
class BoosterInfoPopup : public PopupScreen {
    COMPONENT(BoosterInfoPopup, PopupScreen, _activeText, _boosterTimerText, _outProfilesTimerText, _boostedWaitText,
              _boostedProgressText, _main, _tutorial, _infoButton, _okButton)

public:
    /// In hours. Without the tutorial, that waits behind a button.
    void SetTime(double time, bool withTutorial);

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    void ShowTutorial(bool isShown);

    Ref<TextLocalizer> _activeText;
    Ref<Label> _boosterTimerText;
    Ref<Label> _outProfilesTimerText;
    Ref<Label> _boostedWaitText;
    Ref<Label> _boostedProgressText;
    Ref<Object> _main;
    Ref<Object> _tutorial;
    Ref<Button> _infoButton;
    Ref<Button> _okButton;

    double _hours = 0;
};

#pragma once

#include "engine/Core/Date.h"
#include "game/Screens/PopupScreen.h"
#include "game/UIElements/TextLocalizer.h"

/// Explains the booster with an example, which shows fixed times.
class BoosterInfoPopup : public PopupScreen {
    COMPONENT(BoosterInfoPopup, PopupScreen, _activeText, _boosterTimerText, _outProfilesTimerText, _main, _tutorial,
              _infoButton, _okButton)

public:
    static constexpr TimeSpan BoosterTimeSpan = TimeSpan::Hours(24) + TimeSpan::Minutes(51);
    static constexpr TimeSpan OutProfilesTimeSpan = TimeSpan::Minutes(44) + TimeSpan::Seconds(57);

    /// `time` is the length of the booster in hours. VIP's gift of the day comes without the tutorial; the example then
    /// opens by a button.
    void SetTime(double time, bool withTutorial);

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    void ShowTutorial(bool isShown);

    Ref<TextLocalizer> _activeText;
    Ref<Label> _boosterTimerText;
    Ref<Label> _outProfilesTimerText;
    Ref<Object> _main;
    Ref<Object> _tutorial;
    Ref<Button> _infoButton;
    Ref<Button> _okButton;
};

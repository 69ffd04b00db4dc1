#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Screens/PopupScreen.h"

#include <functional>

/// The intervals of the reminder to allow personalised adverts. No caller uses it yet.
struct AttReminderConfig : ConfigBase {
    static constexpr int daysInWeek = 7;

    bool enabled = true;
    std::vector<int> repeatIntervalDays{7, 14, 28};

    RECORD_OF(AttReminderConfig, ConfigBase, enabled, repeatIntervalDays)
};

/// Explains the phone's own question about tracking for adverts before it comes.
class IosAttPopup : public PopupScreen {
    COMPONENT(IosAttPopup, PopupScreen)

public:
    /// Null when the screen manager queues the popup.
    static IosAttPopup* RegisterAttPopup();
    /// The action runs when the popup has closed.
    void ShowAttPopup(std::function<void()> buttonAction) { _buttonAction = std::move(buttonAction); }

protected:
    void OnDestroy() override;

private:
    std::function<void()> _buttonAction;
};

/// Opens the phone's settings for players who have refused tracking.
class AttReminderPopup : public PopupScreen {
    COMPONENT(AttReminderPopup, PopupScreen, _openSettingsButton)

public:
    void CloseScreen() override;

protected:
    void OnStart() override;

private:
    void OpenSettings();

    Ref<Button> _openSettingsButton;
    bool _isAnswered = false;
};

#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Screens/PopupScreen.h"

#include <functional>

/// How often a phone's player is reminded that adverts may fit her. No version of the game asks yet.
struct AttReminderConfig : ConfigBase {
    static constexpr int daysInWeek = 7;

    bool enabled = true;
    std::vector<int> repeatIntervalDays{7, 14, 28};

    RECORD_OF(AttReminderConfig, ConfigBase, enabled, repeatIntervalDays)
};

/// Comes before the phone's own question whether adverts may follow the player, and says why it is asked.
class IosAttPopup : public PopupScreen {
    COMPONENT(IosAttPopup, PopupScreen)

public:
    /// Null when it has to wait for the topmost screen.
    static IosAttPopup* RegisterAttPopup();
    /// The action runs when the popup has gone.
    void ShowAttPopup(std::function<void()> buttonAction) { _buttonAction = std::move(buttonAction); }

protected:
    void OnDestroy() override;

private:
    std::function<void()> _buttonAction;
};

/// Leads who has said no there to the phone's settings.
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

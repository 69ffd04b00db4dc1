/*
 * Runs two popups about tracking: one calls a stored action when it is destroyed, the other leads
 * to the phone's settings and reports how the player left it. Both ways out of the reminder share
 * the _isAnswered flag, so one answer is sent per popup.
 */
#include "game/PopUps/Notices/AttPopups.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "services/SystemTools.h"

REGISTER_COMPONENT(IosAttPopup)
REGISTER_COMPONENT(AttReminderPopup)

static const ConfigRecord<AttReminderConfig> attRecord("att_reminder_config", "Settings/BalanceConfig",
                                                       "AttReminderConfig");

IosAttPopup* IosAttPopup::RegisterAttPopup() {
    return Game::ScreenManager()->CreateScreen<IosAttPopup>();
}

void IosAttPopup::OnDestroy() {
    Super::OnDestroy();
    // Tied to destruction and not to a button, so the action doesn't depend on how the popup was
    // closed. Without an action nothing happens.
    if (_buttonAction) _buttonAction();
}

static void SendAction(const char* action) {
    Game::AnalyticsController()->SendEvent("idfa_tracking_popup_action", "action", std::string(action));
}

void AttReminderPopup::OnStart() {
    Super::OnStart();
    _openSettingsButton->OnClick.Add(this, &AttReminderPopup::OpenSettings);
}

void AttReminderPopup::OpenSettings() {
    // Set before CloseScreen is called below, which would otherwise send "close" after "settings".
    // A second tap returns here.
    if (std::exchange(_isAnswered, true)) return;
    Services::SystemTools().OpenSystemSettings();
    SendAction("settings");
    CloseScreen();
}

void AttReminderPopup::CloseScreen() {
    Super::CloseScreen();
    if (!std::exchange(_isAnswered, true)) SendAction("close");
}

/*
 * Makes a button for each notification in the balance config; a tap schedules that type.
 */
#include "game/Cheats/Reminder/NotificationCheats.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Button.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Notifications/NotificationManager.h"

REGISTER_COMPONENT(NotificationCheats)

void NotificationCheats::OnEnable() {
    const auto* config = Game::GameBalance()->NotificationsConfig();
    // Existing children mean the buttons were built before, and building again would double them.
    // Without a config, the next enabling tries again.
    if (!config || _buttonsRoot->ChildCount() > 0) return;
    for (const auto& kind : config->Notifications) {
        auto& button = Template::Create<Button>("Prefabs/Debug/MenuButton", _buttonsRoot.Get());
        button.SetText(kind.Type);
        button.OnClick.Add(this, [type = kind.Type] { Game::NotificationManager()->ScheduleDebugNotification(type); });
    }
}

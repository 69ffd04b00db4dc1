#pragma once

#include "engine/Core/Task.h"

/// Why the player is asked to allow notifications.
enum class PushPopupSource { GameStart = 0, Reward = 1, BlowKiss = 2, CharacterOffline = 3 };

/// The phone's notifications, as the chats know them. They aren't built yet, so `Game::NotificationManager()` is null.
class NotificationManager : public Referable {
public:
    /// Done when the player has answered, or at once when there is nothing to ask.
    virtual Task<> ShowPushNotificationsPopupIfNeed(PushPopupSource source) = 0;
};

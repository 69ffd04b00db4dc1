#pragma once

#include "services/Notifications.h"

#include <functional>

/// The permission as an iPhone itself knows it.
enum class NotificationsAuthorisationStatus {
    NotDetermined = 0,
    Denied = 1,
    Authorized = 2,
    Provisional = 3,
    Ephemeral = 4
};

KVODAuthorization ToKVODNotificationAuthorizationStatus(NotificationsAuthorisationStatus status);

class iOSNotifications {
public:
    using Callback = std::function<void(NotificationsAuthorisationStatus status)>;

    /// Every other phone answers at once that nothing is determined.
    static void RequestNotificationAuthStatus(const Callback& callback);
};

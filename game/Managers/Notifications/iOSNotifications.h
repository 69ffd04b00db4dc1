#pragma once

#include "services/Notifications.h"

#include <functional>

/// The permission as iOS names it.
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

    /// Other platforms answer `NotDetermined` at once.
    static void RequestNotificationAuthStatus(const Callback& callback);
};

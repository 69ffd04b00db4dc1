/*
 * Translates the permission values of iOS into the game's own authorization type. It also answers
 * the permission request on platforms that can't ask: the callback runs before the request
 * returns, and an error with the system's name is logged.
 */
#include "game/Managers/Notifications/iOSNotifications.h"

#include "engine/Core/Log.h"
#include "services/Services.h"

KVODAuthorization ToKVODNotificationAuthorizationStatus(NotificationsAuthorisationStatus status) {
    switch (status) {
        case NotificationsAuthorisationStatus::Denied:
            return KVODAuthorization::Denied;
        case NotificationsAuthorisationStatus::Authorized:
        case NotificationsAuthorisationStatus::Ephemeral:
            return KVODAuthorization::Authorized;
        case NotificationsAuthorisationStatus::Provisional:
            return KVODAuthorization::Provisional;
        // A value outside the enumeration ends up at the same answer as this case.
        case NotificationsAuthorisationStatus::NotDetermined:
            break;
    }
    return KVODAuthorization::NotDetermined;
}

void iOSNotifications::RequestNotificationAuthStatus(const Callback& callback) {
    callback(NotificationsAuthorisationStatus::NotDetermined);
    Log::Error("Notifications", "Not Supported on platform {0}", Services::Device().SystemName());
}

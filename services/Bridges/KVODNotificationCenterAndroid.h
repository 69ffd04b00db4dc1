/*
 * Declares the Android side of the notification service, with one Java module instance and a
 * holder for the delegate that the registered handlers share.
 */
#pragma once

#include "services/Java/Java.h"
#include "services/Notifications.h"

class KVODNotificationCenterAndroid : public KVODNotificationCenter {
public:
    KVODNotificationCenterAndroid();

    void SetDelegate(Delegate<IKVODNotificationCenterDelegate> delegate) override;
    void Add(KVODNotification notification) override;
    void RemoveAllPendingNotifications() override;
    // Empty on Android: a call leaves the delivered notifications where they are.
    void RemoveAllDeliveredNotifications() override {}
    bool IsNotificationsEnabled() const override;
    KVODNotificationSettings GetUserSettings() const override;
    void RequestNotificationsPermissions() override;
    void CreateNotificationChannel(const KVODNotificationChannel& channel) override;
    void CreateNotificationChannelGroup(const KVODNotificationChannelGroup& channelGroup) override;
    void EnableKVODNotifications(KVODNotificationsType type) override;
    bool IsKVODNotificationsEnabled(KVODNotificationsType type) const override;

private:
    /// Shared, because calls that are still on their way may outlive the centre.
    using Listener = std::shared_ptr<Delegate<IKVODNotificationCenterDelegate>>;
    static Java::Method Tell(const Listener& listener,
                             void (IKVODNotificationCenterDelegate::*method)(KVODNotification notification));

    Java::Object _native;
    // Made with the centre and not replaced afterwards; only its content changes. A new holder
    // would cut the handlers that Java already has off from later delegates.
    Listener _listener = std::make_shared<Delegate<IKVODNotificationCenterDelegate>>();
    // Turns true with the first delegate that isn't null and stays so, even when the delegate is
    // cleared.
    bool _isListening = false;
};

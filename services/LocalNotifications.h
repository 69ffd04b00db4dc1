#pragma once

#include "engine/Core/Task.h"
#include "services/Notifications.h"

#include <set>
#include <vector>

/// Keeps the permission and both lists in `save/notifications.json`. What has come due while the program was closed
/// is delivered at its next start.
class LocalNotifications : public KVODNotificationCenter {
public:
    /// Whether the desktop's notifier shows them, too.
    static inline bool UsesDesktop = false;

    explicit LocalNotifications(const std::string& folder);
    /// Delivers each one at its time, for as long as the scene lasts.
    Task<> Watch();
    /// The player's word, in the phone's question or in its settings.
    void SetPermission(bool isGranted);
    /// The oldest first.
    const std::vector<KVODNotification>& Delivered() const { return _saved.delivered; }
    /// The player taps a delivered one, which goes.
    void Click(std::size_t index);

    void Add(KVODNotification notification) override;
    void RemoveAllPendingNotifications() override;
    /// They stay until the player taps them.
    void RemoveAllDeliveredNotifications() override {}
    bool IsNotificationsEnabled() const override { return _saved.permission >= KVODAuthorization::Authorized; }
    KVODNotificationSettings GetUserSettings() const override;
    /// Whoever hasn't answered yet says yes.
    void RequestNotificationsPermissions() override;
    void CreateNotificationChannel(const KVODNotificationChannel& channel) override;
    /// Groups only sort a phone's page of settings.
    void CreateNotificationChannelGroup(const KVODNotificationChannelGroup&) override {}
    void EnableKVODNotifications(KVODNotificationsType type) override { _enabledType = type; }
    bool IsKVODNotificationsEnabled(KVODNotificationsType type) const override;

private:
    static constexpr std::size_t MostDelivered = 50;

    struct Saved {
        KVODAuthorization permission = KVODAuthorization::NotDetermined;
        std::vector<KVODNotification> pending;
        std::vector<KVODNotification> delivered;
        RECORD(Saved, permission, pending, delivered)
    };

    void DeliverWhatIsDue();
    bool MayShow(const KVODNotification& notification) const;
    void Save() const;

    std::string _file;
    Saved _saved;
    std::set<std::string> _mutedChannels;
    KVODNotificationsType _enabledType = KVODNotificationsType::All;
    Completion<> _added;
    Referable _life;
};

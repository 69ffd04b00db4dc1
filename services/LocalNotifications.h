#pragma once

#include "engine/Core/Event.h"
#include "services/Notifications.h"
#include "services/Slot.h"

#include <set>
#include <vector>

/// Keeps the permission and both lists in `save/notifications.json`. Notifications that became due while the program
/// was closed are delivered at its next start.
class LocalNotifications {
public:
    /// Whether they are also shown by the desktop's notifier.
    static inline bool UsesDesktop = false;

    explicit LocalNotifications(const std::string& folder);
    /// Called in every frame: delivers what is due, and lets the loop sleep until the next one.
    void Update();
    /// The player's answer, in the phone's question or in its settings.
    void SetPermission(bool isGranted);
    /// The oldest first.
    const std::vector<KVODNotification>& Delivered() const { return _saved.delivered; }
    /// The player taps a delivered one, which is removed.
    void Click(std::size_t index);

    /// Replaces a pending one with the same identifier.
    void Add(KVODNotification notification);
    /// First delivers those that are due.
    const std::vector<KVODNotification>& Pending();
    void Remove(const std::string& identifier);
    KVODAuthorization Permission() const { return _saved.permission; }
    bool IsAllowed() const { return _saved.permission >= KVODAuthorization::Authorized; }
    bool CanBeAsked() const { return _saved.permission == KVODAuthorization::NotDetermined; }
    /// Without an earlier answer, the player says yes.
    void Ask();
    void MuteChannel(const std::string& id) { _mutedChannels.insert(id); }
    void Enable(KVODNotificationsType type) { _enabledType = type; }
    bool IsEnabled(KVODNotificationsType type) const;
    void Forget();

    Event<KVODNotification> OnReceive;
    Event<KVODNotification> OnClick;

    /// The owner of the listeners that end with this object.
    Referable Life;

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
};

namespace Services {

/// The stand-in itself, for tests and journeys that simulate the phone.
inline LocalNotifications& PhoneNotifications() {
    return Get<LocalNotifications>();
}

}  // namespace Services

#pragma once

#include "engine/Core/Event.h"
#include "services/Notifications.h"
#include "services/Slot.h"

#include <set>
#include <vector>

/// Keeps the permission and both lists in `save/notifications.json`. What has come due while the program was closed
/// is delivered at its next start.
class LocalNotifications {
public:
    /// Whether the desktop's notifier shows them, too.
    static inline bool UsesDesktop = false;

    explicit LocalNotifications(const std::string& folder);
    /// In every frame: delivers what is due, and lets the loop sleep until the next one.
    void Update();
    /// The player's word, in the phone's question or in its settings.
    void SetPermission(bool isGranted);
    /// The oldest first.
    const std::vector<KVODNotification>& Delivered() const { return _saved.delivered; }
    /// The player taps a delivered one, which goes.
    void Click(std::size_t index);

    /// Takes the place of a pending one with the same identifier.
    void Add(KVODNotification notification);
    /// What is due has been delivered.
    const std::vector<KVODNotification>& Pending();
    void Remove(const std::string& identifier);
    KVODAuthorization Permission() const { return _saved.permission; }
    bool IsAllowed() const { return _saved.permission >= KVODAuthorization::Authorized; }
    bool CanBeAsked() const { return _saved.permission == KVODAuthorization::NotDetermined; }
    /// Whoever hasn't answered yet says yes.
    void Ask();
    void MuteChannel(const std::string& id) { _mutedChannels.insert(id); }
    void Enable(KVODNotificationsType type) { _enabledType = type; }
    bool IsEnabled(KVODNotificationsType type) const;
    void Forget();

    Event<KVODNotification> OnReceive;
    Event<KVODNotification> OnClick;

    /// Who listens for as long as this stands.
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

/// The stand-in itself, for tests and journeys that play the phone.
inline LocalNotifications& PhoneNotifications() {
    return Get<LocalNotifications>();
}

}  // namespace Services

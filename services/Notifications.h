#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Record.h"
#include "services/Delegate.h"
#include "services/Slot.h"

#include <map>
#include <memory>
#include <string>

struct KVODNotificationTrigger {
    Date FireDate;                  ///< UTC
    std::int64_t TimeInterval = 0;  ///< whole seconds from its creation until then; negative for a past date
    RECORD(KVODNotificationTrigger, FireDate, TimeInterval)

    static KVODNotificationTrigger TriggerWithDate(Date date);
};

/// The phone fills in empty members.
struct KVODNotificationExtraOptionsAndroid {
    enum class Secrecy { NoOverride = -1000, Secret = -1, Private = 0, Public = 1 };

    int GroupId = 0;
    std::string GroupMessage;
    std::string GroupTitle;
    std::string ChannelId;
    std::string ChannelName;
    std::string ChannelGroupId;
    std::string ChannelGroupName;
    std::string Icon;
    std::string LargeIcon;
    Secrecy Visibility = Secrecy::Private;
    std::string CustomView;
    std::string CustomViewGroupCounterName;
    std::map<std::string, std::string> CustomViewImages;
    std::map<std::string, std::string> CustomViewTexts;
    std::map<std::string, std::string> CustomViewTextStrings;
    RECORD(KVODNotificationExtraOptionsAndroid, GroupId, GroupMessage, GroupTitle, ChannelId, Icon, LargeIcon)
};

struct KVODNotification {
    std::string Identifier;
    KVODNotificationExtraOptionsAndroid AndroidOptions;
    std::string Title;
    std::string Body;
    std::string Sound = "default";
    std::map<std::string, std::string> DeveloperPayload;
    KVODNotificationTrigger Trigger;
    RECORD(KVODNotification, Identifier, AndroidOptions, Title, Body, Sound, DeveloperPayload, Trigger)

    static KVODNotification Create(int id) { return {.Identifier = std::to_string(id)}; }
};

struct KVODNotificationChannel {
    enum class Level { None = 0, Min = 1, Low = 2, Default = 3, High = 4, Max = 5 };

    std::string Id;
    std::string Group;
    std::string Name;
    std::string Description;
    std::string Sound;
    bool ShowLights = false;
    bool ShouldVibrate = false;
    Level Importance = Level::Default;
};

struct KVODNotificationChannelGroup {
    std::string Id;
    std::string Name;
};

enum class KVODAuthorization { NotDetermined = 0, Denied = 1, Authorized = 2, Provisional = 3 };
DESCRIBE_ENUM(KVODAuthorization, NotDetermined, Denied, Authorized, Provisional)

struct KVODNotificationSettings {
    KVODAuthorization Authorization = KVODAuthorization::NotDetermined;
    bool CanRequestPermission = false;
};

enum class KVODNotificationsType { All = 1, Local = 2, Remote = 3 };

/// Called on the main thread.
class IKVODNotificationCenterDelegate {
public:
    virtual ~IKVODNotificationCenterDelegate() = default;
    virtual void OnNotificationReceive(KVODNotification notification) = 0;
    virtual void OnNotificationClick(KVODNotification notification) = 0;
};

/// Lets the phone show a short text at a later time, also while the game is closed.
class KVODNotificationCenter {
public:
    virtual ~KVODNotificationCenter() = default;

    virtual void SetDelegate(Delegate<IKVODNotificationCenterDelegate> delegate) = 0;
    /// Replaces a pending one with the same identifier.
    virtual void Add(KVODNotification notification) = 0;
    virtual void RemoveAllPendingNotifications() = 0;
    /// Does nothing on this kind of phone: they stay until the player taps them.
    virtual void RemoveAllDeliveredNotifications() = 0;
    /// Whether the player allows them.
    virtual bool IsNotificationsEnabled() const = 0;
    virtual KVODNotificationSettings GetUserSettings() const = 0;
    /// A phone asks only once; after a "no", notifications can be allowed only in its settings.
    virtual void RequestNotificationsPermissions() = 0;
    virtual void CreateNotificationChannel(const KVODNotificationChannel& channel) = 0;
    virtual void CreateNotificationChannelGroup(const KVODNotificationChannelGroup& channelGroup) = 0;
    virtual void EnableKVODNotifications(KVODNotificationsType type) = 0;
    virtual bool IsKVODNotificationsEnabled(KVODNotificationsType type) const = 0;
};

namespace Services {

inline KVODNotificationCenter& Notifications() {
    return Get<KVODNotificationCenter>();
}

}  // namespace Services

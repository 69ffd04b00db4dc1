#pragma once

#include "engine/Core/Task.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Storage/IStorage.h"
#include "services/Notifications.h"

#include <optional>

class CharacterInfo;
class Game;

/// The occasion on which the player is asked to allow notifications.
enum class PushPopupSource { GameStart = 0, Reward = 1, BlowKiss = 2, CharacterOffline = 3 };

/// Schedules notifications for the coming days when the game goes to the background, and removes them when it returns.
/// `NotificationScheduler` chooses them and their times. Also asks for the permission, three times at most.
class NotificationManager : public Referable, public IKVODNotificationCenterDelegate {
public:
    static constexpr const char* LogChannel = "Notifications";
    static constexpr const char* NotDeterminedEnablingSource = "not_determined";
    static constexpr const char* ChannelId = "all_notifications";

    enum class NotificationEnablingSource {
        NotDetermined = 0,
        GameStart = 1,
        Reward = 2,
        BlowKiss = 3,
        CharacterOffline = 4
    };

    /// The localization keys of one wording.
    struct ContentData {
        std::string Icon;
        std::string Banner;
        std::string Title;
        std::string Body;
        RECORD(ContentData, Icon, Banner, Title, Body)
    };
    struct NotificationConfig {
        std::string Type;
        int Priority = 0;       ///< the smallest number gets the next free window; -1 for a type with a fixed time
        bool OnlyOnce = false;  ///< once for each character or event
        std::vector<ContentData> Contents;
        bool IsNotifiesDuringTheEvent = false;  ///< reminds of a running event instead of announcing its start
        std::vector<int> HoursToRepeat;         ///< hours after the start, or after leaving the game
        RECORD(NotificationConfig, Type, Priority, OnlyOnce, Contents, IsNotifiesDuringTheEvent, HoursToRepeat)
    };
    struct EventNotificationConfig {
        std::string eventId;
        bool isNeedToAddHoursOffset = false;  ///< announces the start at the hour at which the player left
        RECORD(EventNotificationConfig, eventId, isNeedToAddHoursOffset)
    };
    struct Config : ConfigBase {
        std::vector<NotificationConfig> Notifications;
        std::vector<EventNotificationConfig> EventNotificationItems;
        RECORD_OF(Config, ConfigBase, Notifications, EventNotificationItems)
    };
    struct NotificationManagerData {
        std::optional<Date> pushNotificationsPopupLastViewedDate;  ///< UTC
        std::optional<std::string> notificationEnablingSource;     ///< set until it is reported
        int specialPushNotificationsPopupViewedCount = 0;
        RECORD(NotificationManagerData, pushNotificationsPopupLastViewedDate, notificationEnablingSource,
               specialPushNotificationsPopupViewedCount)
        SAVE_ITEM("NotificationManagerData")
    };
    struct ReceivedNotificationData {
        std::string Type;
    };

    NotificationManager(const Config& config, IStorage& storage);
    static Task<> Build(Game& game);
    /// Removes pending notifications, since none are needed while the game is open.
    void InitOnStart();
    void OnFocus(bool focus);
    /// Schedules anew when the game goes to the background.
    void OnClose() { ScheduleAllNotifications(); }
    /// After the account was deleted or signed out, schedules nothing any more.
    void StopForGood() { _hasStopped = true; }

    /// Ends when the player has answered, or at once when no question is due.
    Task<> ShowPushNotificationsPopupIfNeed(PushPopupSource source);
    void SetNotificationEnablingSource(NotificationEnablingSource source);

    /// Null for a type that isn't configured.
    const NotificationConfig* TryGetConfig(std::string_view type) const;
    const std::vector<EventNotificationConfig>& EventNotificationItems() const {
        return _config.EventNotificationItems;
    }

    /// For testers: schedules a notification of this type in ten seconds.
    void ScheduleDebugNotification(const std::string& type);
    std::vector<ReceivedNotificationData> GetClickedNotifications(std::string_view type) const;
    std::vector<ReceivedNotificationData> GetReceivedNotifications(std::string_view type) const;

private:
    void ScheduleAllNotifications();
    /// Empty for a time that has passed.
    static std::optional<KVODNotification> PrepareNotification(Date fireTime);
    bool IsQuestionDue(PushPopupSource source) const;
    void OnNotificationReceive(KVODNotification notification) override;
    void OnNotificationClick(KVODNotification notification) override;
    Task<> LoadNames();

    const Config& _config;
    std::shared_ptr<NotificationManagerData> _data;
    std::vector<ReceivedNotificationData> _clickedNotifications;
    std::vector<ReceivedNotificationData> _receivedNotifications;
    bool _hasStopped = false;
};

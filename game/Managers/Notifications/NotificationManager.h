#pragma once

#include "engine/Core/Task.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Storage/IStorage.h"
#include "services/Notifications.h"

#include <optional>

class CharacterInfo;
class Game;

/// Why the player is asked to allow notifications.
enum class PushPopupSource { GameStart = 0, Reward = 1, BlowKiss = 2, CharacterOffline = 3 };

/// Whenever the game is put away, leaves the phone a few words for the coming days, and takes them back when the player
/// returns. What is worth telling, and when, is up to the `NotificationScheduler`. It also asks for the permission, but
/// no more than three times ever.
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

    /// One wording of a type: the keys of its texts.
    struct ContentData {
        std::string Icon;
        std::string Banner;
        std::string Title;
        std::string Body;
        RECORD(ContentData, Icon, Banner, Title, Body)
    };
    struct NotificationConfig {
        std::string Type;
        int Priority = 0;       ///< the smallest number gets the next free window; -1: it has a time of its own
        bool OnlyOnce = false;  ///< for each of its occasions, or for one event
        std::vector<ContentData> Contents;
        bool IsNotifiesDuringTheEvent = false;  ///< it reminds of an event that runs, instead of telling of its start
        std::vector<int> HoursToRepeat;         ///< after the start, or after leaving the game
        RECORD(NotificationConfig, Type, Priority, OnlyOnce, Contents, IsNotifiesDuringTheEvent, HoursToRepeat)
    };
    struct EventNotificationConfig {
        std::string eventId;
        bool isNeedToAddHoursOffset = false;  ///< tells of its start at the hour at which the player left
        RECORD(EventNotificationConfig, eventId, isNeedToAddHoursOffset)
    };
    struct Config : ConfigBase {
        std::vector<NotificationConfig> Notifications;
        std::vector<EventNotificationConfig> EventNotificationItems;
        RECORD_OF(Config, ConfigBase, Notifications, EventNotificationItems)
    };
    struct NotificationManagerData {
        std::optional<Date> pushNotificationsPopupLastViewedDate;  ///< UTC
        std::optional<std::string> notificationEnablingSource;     ///< until it is reported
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
    /// Nothing is pending while the game is looked at.
    void InitOnStart();
    void OnFocus(bool focus);
    /// The game is put away: plans anew.
    void OnClose() { ScheduleAllNotifications(); }
    /// The account is deleted: there is nobody left to write to.
    void StopForGood() { _hasStopped = true; }

    /// Done when the player has answered, or at once when there is nothing to ask.
    Task<> ShowPushNotificationsPopupIfNeed(PushPopupSource source);
    /// For a gift that flies: asks when it has landed. Empty when there is nothing to ask, so that no tap has to wait.
    static std::function<void()> AskWhenGiftHasLanded();
    void SetNotificationEnablingSource(NotificationEnablingSource source);

    /// Null for a type that isn't configured.
    const NotificationConfig* TryGetConfig(std::string_view type) const;
    const std::vector<EventNotificationConfig>& EventNotificationItems() const {
        return _config.EventNotificationItems;
    }

    /// For testers: one of this type, ten seconds from now.
    void ScheduleDebugNotification(const std::string& type);
    std::vector<ReceivedNotificationData> GetClickedNotifications(std::string_view type) const;
    std::vector<ReceivedNotificationData> GetReceivedNotifications(std::string_view type) const;

private:
    void ScheduleAllNotifications();
    /// Nothing for a time that has passed.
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

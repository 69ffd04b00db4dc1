#pragma once

#include "game/Managers/Gifts/BonusType.h"
#include "game/Managers/Notifications/NotificationManager.h"

/// The game's own notification types. Those of events are named in the studio's calendar.
namespace NotificationEventType {

// Types that share the windows of a day.
inline constexpr const char* CharOnline = "CharOnline";
inline constexpr const char* SwipesReady = "SwipesReady";
inline constexpr const char* DailyBonusReady = "DailyBonusReady";
inline constexpr const char* NightBonusReady = "NightBonusReady";
inline constexpr const char* Spam = "Spam";
inline constexpr const char* DailyQuests = "DailyQuests";
// Types with a fixed time.
inline constexpr const char* Booster = "Booster";
inline constexpr const char* Unmatch = "Unmatch";
inline constexpr const char* BlindDateUnmatch = "BlindDateUnmatch";
inline constexpr const char* EpicRetentionEvent = "EpicRetentionEvent";

}  // namespace NotificationEventType

/// A possible notification. Its dates are local.
struct NotificationEventData {
    std::string Type;
    Date FireTime;                       ///< earliest time
    std::optional<Date> WontBeRelevant;  ///< latest time
    const CharacterInfo* RelatedChar = nullptr;
    bool Scheduled = false;
};

/// Chooses the notifications of the coming days and their times. Each day has three windows with one notification each:
/// the type with the highest priority gets the window, at a random moment, and no type comes twice a day. Types with a
/// fixed time are added. None come at night.
class NotificationScheduler {
public:
    using Notifications = std::vector<std::pair<NotificationEventData, Date>>;

    explicit NotificationScheduler(const NotificationManager& manager) : _manager(manager) {}

    void ScheduleNotifications();
    /// In the order in which they were added, not by time.
    const Notifications& GetScheduledNotifications() const { return _notifications; }

private:
    struct Interval {
        Date Start;
        Date End;
    };
    using Types = std::vector<std::string>;

    void CollectEvents();
    void CollectCharOnlineEvents();
    void CollectSwipesReadyEvent();
    void CollectDailyBonusReadyEvent(BonusType type);
    void CollectDailyQuestEvent();

    void FillIntervals();
    static Interval GetNextTimeInterval(Date date);
    bool IsEventCouldBeFired(const NotificationEventData& event, Interval interval, const Types& dayEvents) const;

    void AddBoosterNotifications();
    void AddEventNotifications();
    void AddEventNotifications(const NotificationManager::EventNotificationConfig& item);
    void AddUnmatchEvents();
    void AddEpicRetentionEventNotification();
    void AddAt(std::string type, Date fireTime, const CharacterInfo* relatedChar = nullptr);

    const NotificationManager& _manager;
    std::vector<NotificationEventData> _events;
    Notifications _notifications;
};

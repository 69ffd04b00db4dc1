#pragma once

#include "game/Managers/Gifts/BonusType.h"
#include "game/Managers/Notifications/NotificationManager.h"

/// The game's own types. Events bring theirs, which the studio's calendar names.
namespace NotificationEventType {

// Reasons to come back, for the windows of a day.
inline constexpr const char* CharOnline = "CharOnline";
inline constexpr const char* SwipesReady = "SwipesReady";
inline constexpr const char* DailyBonusReady = "DailyBonusReady";
inline constexpr const char* NightBonusReady = "NightBonusReady";
inline constexpr const char* Spam = "Spam";
inline constexpr const char* DailyQuests = "DailyQuests";
// Those that have a time of their own.
inline constexpr const char* Booster = "Booster";
inline constexpr const char* Unmatch = "Unmatch";
inline constexpr const char* BlindDateUnmatch = "BlindDateUnmatch";
inline constexpr const char* EpicRetentionEvent = "EpicRetentionEvent";

}  // namespace NotificationEventType

/// Something that could be told. Its dates are the player's own.
struct NotificationEventData {
    std::string Type;
    Date FireTime;                       ///< not before
    std::optional<Date> WontBeRelevant;  ///< not after
    const CharacterInfo* RelatedChar = nullptr;
    bool Scheduled = false;
};

/// Decides what the phone tells in the coming days, and when. Each day has three windows, and a window room for one
/// word: the reason of the highest rank gets it, at a moment that chance chooses, and no type comes twice a day. What
/// has a time of its own comes beside them. The nights are quiet.
class NotificationScheduler {
public:
    using Notifications = std::vector<std::pair<NotificationEventData, Date>>;

    explicit NotificationScheduler(const NotificationManager& manager) : _manager(manager) {}

    void ScheduleNotifications();
    /// In the order in which they were found.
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

/*
 * Works out which notifications to send over the coming days and when. ScheduleNotifications
 * rebuilds two lists: _events holds candidates with the time from which they are true, and
 * _notifications holds the results. FillIntervals walks through the windows of each day and draws
 * a fitting candidate by priority. Boosters, events, expiring matches and the retention event have
 * times of their own and skip windows and priorities. Nothing reaches the phone from here:
 * NotificationManager reads the results, drops times that have passed and schedules the rest.
 */
#include "game/Managers/Notifications/NotificationScheduler.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/RandomExtensions.h"
#include "game/Game.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/Gifts/RewardController.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Utils/Dice.h"
#include "game/Utils/Tirvo.h"

#include <map>

static constexpr int PUSH_FIRST_HOUR = 9;
static constexpr int PUSH_LAST_HOUR = 22;
// GetNextTimeInterval takes the first window that ends after a date, so these must stay in
// ascending order. They also have to lie between the two hours above, because FillIntervals makes
// no check for the night.
static constexpr std::pair<TimeSpan, TimeSpan> TIME_INTERVALS[] = {
    {TimeSpan::Hours(9), TimeSpan::Hours(12)},
    {TimeSpan::Hours(12), TimeSpan::Hours(16)},
    {TimeSpan::Hours(17), TimeSpan::Minutes(21 * 60 + 50)},
};
static constexpr int PUSH_BEFORE_BOOSTER_END_HOURS[] = {6, 1};

static Date Now() {
    return Game::TimeManager()->Now();
}

// True at night, when nothing should arrive: 21:59 is still allowed, 22:00 isn't. Only
// notifications moved out of the night may land on 22:00 exactly.
static bool IsPushFreeTime(Date date) {
    return date.Hour() < PUSH_FIRST_HOUR || date.Hour() >= PUSH_LAST_HOUR;
}

static Date At(Date day, TimeSpan timeOfDay) {
    return day.Midnight() + timeOfDay;
}

void NotificationScheduler::ScheduleNotifications() {
    _notifications.clear();
    _events.clear();
    CollectEvents();
    // Needs the candidates collected first. It keeps pointers into _events, so that list must not
    // change while it runs.
    FillIntervals();
    AddBoosterNotifications();
    AddEventNotifications();
    AddUnmatchEvents();
    AddEpicRetentionEventNotification();
}

// --- Types for the windows -------------------------------------------------------------------------------------------

void NotificationScheduler::CollectEvents() {
    CollectCharOnlineEvents();
    CollectSwipesReadyEvent();
    CollectDailyBonusReadyEvent(BonusType::Daily);
    CollectDailyBonusReadyEvent(BonusType::Night);
    _events.push_back({NotificationEventType::Spam, Now() + TimeSpan::Days(1)});
    CollectDailyQuestEvent();
}

void NotificationScheduler::CollectCharOnlineEvents() {
    const ChatsManager& chats = *Game::ChatsManager();
    for (const CharacterInfo* character : chats.GetExpectedCharacters())
        _events.push_back({NotificationEventType::CharOnline, chats.GetCharacterOnlineTime(*character), {}, character});
}

void NotificationScheduler::CollectSwipesReadyEvent() {
    if (const std::optional<Date> time = Game::SwipesManager()->CalculateTimeTillFullSwipes())
        _events.push_back({NotificationEventType::SwipesReady, *time});
}

void NotificationScheduler::CollectDailyBonusReadyEvent(BonusType type) {
    const bool isDaily = type == BonusType::Daily;
    const RewardController& gifts = *Game::RewardController();
    const std::optional<Date> ready = gifts.GetDailyBonusReadyTime(type);
    if (!ready) return;
    // The reminder of one bonus ends when the other is ready. Say the daily one is ready tomorrow
    // at 08:00 and the night one today at 20:00. For the daily one, 20:00 today lies before its
    // own time, so it becomes 20:00 tomorrow, and the reminder fits from 08:00 to 20:00.
    std::optional<Date> other = gifts.GetDailyBonusReadyTime(isDaily ? BonusType::Night : BonusType::Daily);
    if (other && *other < *ready) *other = *other + TimeSpan::Days(1);
    _events.push_back(
        {isDaily ? NotificationEventType::DailyBonusReady : NotificationEventType::NightBonusReady, *ready, other});
}

void NotificationScheduler::CollectDailyQuestEvent() {
    const Date today = At(Now(), TimeSpan::Hours(PUSH_FIRST_HOUR));
    _events.push_back({NotificationEventType::DailyQuests, Now() <= today ? today : today + TimeSpan::Days(1)});
}

// --- The windows of a day --------------------------------------------------------------------------------------------

NotificationScheduler::Interval NotificationScheduler::GetNextTimeInterval(Date date) {
    // The end must be strictly later than the date, so passing a window's own end leads to the
    // next one. From 13:30 the result is 13:30 to 16:00, from 16:00 it is 17:00 to 21:50, and from
    // 21:50 it is 09:00 to 12:00 of the next day.
    for (Date day = date;; day = day + TimeSpan::Days(1))
        for (const auto& [start, end] : TIME_INTERVALS)
            if (At(day, end) > date) return {std::max(date, At(day, start)), At(day, end)};
}

bool NotificationScheduler::IsEventCouldBeFired(const NotificationEventData& event, Interval interval,
                                                const Types& dayEvents) const {
    // A type fits once a day, and with OnlyOnce an entry fits once in the whole plan. Each
    // expected character has an entry, so CharOnline can still come once for each of them. The
    // event must be true by the end of the window and still hold at its start.
    const auto* config = _manager.TryGetConfig(event.Type);
    return config && !(config->OnlyOnce && event.Scheduled) && !std::ranges::count(dayEvents, event.Type) &&
           event.FireTime <= interval.End && (!event.WontBeRelevant || *event.WontBeRelevant >= interval.Start);
}

void NotificationScheduler::FillIntervals() {
    std::map<int, std::vector<NotificationEventData*>> groups;
    for (NotificationEventData& event : _events) {
        const auto* config = _manager.TryGetConfig(event.Type);
        if (!config) {
            Tirvo::LogError("Cannot find config for notification " + event.Type);
        } else if (config->Priority == -1) {
            Tirvo::LogError("Notification " + event.Type + " has priority -1 and shouldn't be scheduled in hierarchy!!",
                            NotificationManager::LogChannel);
        } else {
            groups[config->Priority].push_back(&event);
        }
    }

    const BalanceGeneralVars& settings = *Game::GameBalance()->GeneralSettings();
    // Limit the configured days: planning for years would block the game.
    const TimeSpan planned = TimeSpan::Days(std::min(settings.DaysForPushPlanning, 31));
    const Date origin = Now() + TimeSpan::Minutes(settings.PushFreeMinsAfterLogOff);
    Date day = origin.Midnight();
    Types dayEvents;
    for (Interval interval = GetNextTimeInterval(origin); interval.Start - origin < planned;
         interval = GetNextTimeInterval(interval.End)) {
        if (interval.Start.Midnight() != day) {
            day = interval.Start.Midnight();
            dayEvents.clear();
        }
        std::vector<NotificationEventData*> possible;
        for (const auto& [priority, group] : groups) {
            std::ranges::copy_if(group, std::back_inserter(possible), [&](const NotificationEventData* event) {
                return IsEventCouldBeFired(*event, interval, dayEvents);
            });
            // Only the smallest priority number with a fitting candidate takes part. Larger ones
            // wait for a window that it leaves free.
            if (!possible.empty()) break;
        }
        if (possible.empty()) continue;

        NotificationEventData& event = *GetRandomElement(possible);
        interval.Start = std::max(interval.Start, event.FireTime);
        // The loop goes on from this End, so the rest of the window is offered again. An event
        // that ends at 14:00 in the window from 12:00 to 16:00 leaves 14:00 to 16:00 to another
        // type, since its own is used up for the day.
        if (event.WontBeRelevant) interval.End = std::min(interval.End, *event.WontBeRelevant);
        const int seconds = static_cast<int>((interval.End - interval.Start).TotalSeconds());
        const int chosen = seconds < 2 ? 1 : 1 + Dice::Below(seconds - 1);
        _notifications.emplace_back(event, interval.Start + TimeSpan::Seconds(chosen));
        event.Scheduled = true;
        dayEvents.push_back(event.Type);
    }
}

// --- Types with a fixed time -----------------------------------------------------------------------------------------

void NotificationScheduler::AddAt(std::string type, Date fireTime, const CharacterInfo* relatedChar) {
    _notifications.emplace_back(NotificationEventData{std::move(type), fireTime, {}, relatedChar}, fireTime);
}

void NotificationScheduler::AddBoosterNotifications() {
    const BoosterManager& booster = *Game::BoosterManager();
    if (!booster.HasBooster()) return;
    // A reminder at night is left out, not moved. A booster that ends at 15:00 gives 09:00 and
    // 14:00, but one that ends at 14:00 gives only 13:00, because 08:00 is too early.
    for (const int hours : PUSH_BEFORE_BOOSTER_END_HOURS) {
        const Date time = booster.BoosterEndTime() - TimeSpan::Hours(hours);
        if (!IsPushFreeTime(time)) AddAt(NotificationEventType::Booster, time);
    }
}

void NotificationScheduler::AddEventNotifications() {
    for (const auto& item : _manager.EventNotificationItems())
        AddEventNotifications(item);
}

/// Without `HoursToRepeat` there is one notification: at the event's start, or now.
static std::vector<Date> GetNotificationDates(const NotificationManager::NotificationConfig& type, Date start) {
    const Date first = type.IsNotifiesDuringTheEvent ? Now() : start;
    if (type.OnlyOnce || type.HoursToRepeat.empty()) return {first};
    std::vector<Date> dates;
    for (const int hours : type.HoursToRepeat)
        dates.push_back(first + TimeSpan::Hours(hours));
    return dates;
}

/// Moves a date at night to the nearest allowed hour of the same day.
static Date ShiftFireTimeToNearestHour(Date date) {
    // The shift goes back in the evening and forward in the morning: 23:30 becomes 22:00, and
    // 03:00 becomes 09:00.
    if (!IsPushFreeTime(date)) return date;
    return At(date, TimeSpan::Hours(date.Hour() >= PUSH_LAST_HOUR ? PUSH_LAST_HOUR : PUSH_FIRST_HOUR));
}

void NotificationScheduler::AddEventNotifications(const NotificationManager::EventNotificationConfig& item) {
    const EventManager& events = *Game::EventManager();
    const EventConfig* event = events.TryGetEventConfig(item.eventId);
    if (!event || events.IsEventPassed(item.eventId)) return;
    const Date start = events.GetStartDate(item.eventId);
    const Date end = events.GetEndDate(item.eventId);
    // Compared by day, so an event that starts later today counts as begun and gets reminders, not
    // announcements.
    const bool hasBegun = start.Midnight() <= Now().Midnight();
    for (const std::string& name : event->NotificationTypes) {
        const auto* type = _manager.TryGetConfig(name);
        if (!type) {
            Tirvo::LogError("Cannot find config for notification " + name);
            continue;
        }
        if (type->IsNotifiesDuringTheEvent != hasBegun) continue;
        // For a player who leaves at 18:40, a start at 00:00 is announced at 18:00 on that day.
        // Reminders count from now and ignore this offset.
        const TimeSpan offset = TimeSpan::Hours(item.isNeedToAddHoursOffset ? Now().Hour() : 0);
        for (const Date date : GetNotificationDates(*type, start + offset)) {
            const Date shifted = ShiftFireTimeToNearestHour(date);
            // An event can be announced before its start, but a reminder would say that it is running.
            if (date < start && hasBegun) continue;
            // The shift can go either way, so the later of the two dates is held against the end.
            // A date at 03:00 that moved to 09:00 is dropped when the event ends at 06:00.
            if (std::max(date, shifted) <= end && events.WillBeOpen(*event, std::max(date, start)))
                AddAt(name, shifted);
        }
    }
}

void NotificationScheduler::AddUnmatchEvents() {
    const SwipesManager& swipes = *Game::SwipesManager();
    for (const auto& [character, match] : swipes.GetPendingMatches()) {
        if (!match.isLimited || (match.endDate - Now()).TotalMinutes() <= 120) continue;
        // An end at 05:00 gives 03:00, which becomes 22:00 of the day before. An end at 00:30
        // gives 22:30, which becomes 22:00 of the same evening.
        Date time = match.endDate - TimeSpan::Minutes(120);
        // A match that expires at night is announced on the evening before.
        if (IsPushFreeTime(time))
            time = At(time.Hour() < PUSH_FIRST_HOUR ? time - TimeSpan::Days(1) : time, TimeSpan::Hours(PUSH_LAST_HOUR));
        if (match.endDate - TimeSpan::Minutes(30) < time) continue;
        const bool isBlind = swipes.IsBlindDateByCharId(character->Id);
        AddAt(isBlind ? NotificationEventType::BlindDateUnmatch : NotificationEventType::Unmatch, time, character);
    }
}

/// Reminds of today's quests of the event.
void NotificationScheduler::AddEpicRetentionEventNotification() {
    // The time is taken from the event's manager as it is, with no check for the night here.
    const auto event = Game::EpicRetentionEventManager();
    if (event && event->NeedToShowNotification() && event->GetNotificationFireTime() > Now())
        AddAt(NotificationEventType::EpicRetentionEvent, event->GetNotificationFireTime(), event->GetCharacter());
}

/*
 * Turns the schedule into the list of events that run now for this player, and saves for each
 * event its activation, its end and its popup flag. The call that comes every second does a full
 * pass when the minute or the language has changed: it finishes what is over, rebuilds
 * `_actualEvents` and only then tells the listeners. Queries read that list, the schedule or the
 * saved data. `Init` must come before the timers are registered, because it creates the cashback
 * manager that they use.
 */
#include "game/Managers/LiveOpsEvents/EventManager.h"

#include "game/Analytics/SolvencyCohortManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/DateExtensions.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/CashbackLiveOpsManager.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/LiveOps/BaseEventPopup.h"
#include "game/Storage/Storage.h"
#include "game/Utils/Tirvo.h"

static Date Now() {
    return Game::TimeManager()->Now();
}

// Without a cohort manager each event is open.
static bool IsOpenToCohort(const std::string& eventName) {
    return !Game::SolvencyCohortManager() || Game::SolvencyCohortManager()->IsGameEventAvailable(eventName, true);
}

/// By the player's language and payer cohort.
static bool IsMeantForPlayer(const EventConfig& event) {
    // An event with an empty language list is meant for nobody.
    return std::ranges::count(event.Languages, Game::LocalizationManager()->CurrentLanguageCode()) &&
           IsOpenToCohort(event.EventName);
}

// The schedule is kept by reference and `_actualEvents` points into it, so it must outlive the
// manager and its list of events must stay in place.
EventManager::EventManager(IStorage& storage, const EventsConfig& schedule)
    : _config(schedule), _data(storage.GetOrNew<EventManagerData>()) {}

// Defined here because the header only forward-declares `CashbackLiveOpsManager`, while the
// include above makes it a complete type.
EventManager::~EventManager() = default;

Task<> EventManager::Build(Game& game) {
    // Static, because the manager goes on referring to it after this coroutine has finished.
    static const EventsConfig nothing;
    const EventsConfig* schedule = Game::GameBalance()->EventConfig();
    auto& events = game.Build<EventManager>(*Game::Storage(), schedule ? *schedule : nothing);
    events.Init();
    game.CallEverySecond(SlowUpdateStep::LiveOpsEvents, events, &EventManager::SlowUpdate);
    Game::ShowcaseManager()->AddTimer(*events._cashback);
    Game::ShowcaseManager()->AddUpdater(*events._cashback);
    co_return;
}

void EventManager::Init() {
    // Created before the first pass, so that it exists when that pass raises its events. The
    // notify flags come last, because the pass creates the saved entries on which they are set.
    _cashback = MakeOwn<::CashbackLiveOpsManager>(*this, *Game::Storage());
    ActualizeEventsIfRequired();
    ActualizeNotifyFlag();
}

// --- What runs -------------------------------------------------------------------------------------------------------

void EventManager::ActualizeEventsIfRequired() {
    // An event includes the moment of its end, so each minute is counted from just after its beginning.
    const Date minute = Trim(Now() - TimeSpan{1}, TimeSpan::Minutes(1));
    // The language decides which events are meant for the player, so a change of it forces a new
    // pass within the same minute. At exactly 12:00:00 the minute is still 11:59, and an event
    // that ends at 12:00 is finished just after.
    const std::string language = Game::LocalizationManager()->CurrentLanguageCode();
    if (minute == _lastActualizeDateTime && language == _lastActualizeLanguage) return;
    _lastActualizeDateTime = minute;
    _lastActualizeLanguage = language;

    // Finishing comes first: it clears the activation date, so the next period of the same event
    // can start in this very pass.
    const std::vector<std::string> finished = FinishCurrentEvents();
    std::vector<std::string> started;
    _actualEvents.clear();
    for (const EventConfig& event : _config.Events) {
        const double hoursSinceInstall = Game::Player()->GetTimeSinceInstall().TotalHours();
        if (!event.IsValid || hoursSinceInstall < event.AppInstallLaunchDelayHours) continue;
        // Creates the entry even if the event can't start yet.
        EventData& data = _data->EventsData[event.EventName];
        if (!CanBeStarted(event)) continue;
        // An event with an activation date is already running and is only listed again. If it was
        // left out for a while, say after a change of language, it returns without a second
        // `OnEventStarted`.
        if (data.activationDateTime == Date()) {
            const Date end = event.FindPeriod(Now())->End;
            // This period has already run for the player and was finished, so it must not start
            // twice. A later period has another end and passes.
            if (data.endDateTime == end) continue;
            data.activationDateTime = WithoutZone(Now());
            data.endDateTime = end;
            started.push_back(event.EventName);
        }
        _actualEvents.push_back(&event);
    }
    // Names are collected above and reported only here, so listeners find the list and the saved
    // data complete.
    OnActualized();
    for (const std::string& eventName : finished)
        OnEventEnded(eventName);
    for (const std::string& eventName : started)
        OnEventStarted(eventName);
}

// Clears the activation date of each event that is over and returns the names. An event activated
// on the 3rd with a saved end on the 5th goes on if its period now lasts until the 7th. Once
// `FindPeriod` gives the next period, that one doesn't contain the activation, and the event ends.
std::vector<std::string> EventManager::FinishCurrentEvents() {
    std::vector<std::string> finished;
    for (auto& [eventName, data] : _data->EventsData) {
        if (data.activationDateTime == Date()) continue;
        const EventConfig::Period* period = FindPeriod(eventName);
        // The event may have been prolonged.
        if (period && period->Contains(data.activationDateTime)) data.endDateTime = period->End;
        // An event that is missing in the schedule goes on until its saved end. So does one that lies in the future
        // again because the player has moved to a time zone further west.
        const bool goesOn =
            period ? period->Contains(data.activationDateTime) && Now() <= period->End : Now() <= data.endDateTime;
        if (goesOn) continue;
        data.activationDateTime = {};
        // A move to a time zone further west could start the event again and pay its rewards twice, so its end is kept
        // for two days. An event that ended because the clock was far ahead may begin again.
        const TimeSpan since = Now() - data.endDateTime;
        // An end at 12:00 noticed at 12:01 is kept, and `ActualizeEventsIfRequired` refuses that
        // period. Noticed three days later, it is cleared. A negative span means that the saved
        // end is still ahead.
        if (since < TimeSpan() || since > TimeSpan::Days(2)) data.endDateTime = {};
        finished.push_back(eventName);
    }
    return finished;
}

// `FindPeriod` may give a period that hasn't begun, hence the check that it contains the present.
bool EventManager::CanBeStarted(const EventConfig& event) const {
    const EventConfig::Period* period = event.FindPeriod(Now());
    return period && period->Contains(Now()) && WillBeOpen(event, Now());
}

// Counts the age of the install on the given date: installed 10 hours ago and asked about a date
// 20 hours ahead, it is 30 hours, which satisfies a delay of 24.
bool EventManager::WillBeOpen(const EventConfig& event, Date date) const {
    const TimeSpan installedFor = Game::Player()->GetTimeSinceInstall() + (date - Now());
    return installedFor.TotalHours() >= _config.GetLaunchDelayHours(event) && IsMeantForPlayer(event);
}

bool EventManager::IsEventActualNow(const std::string& eventName) const {
    if (!IsOpenToCohort(eventName)) return false;
    // Each listed event had a period when the pass added it, so the result of `FindPeriod` is used
    // without a null check.
    const auto event = std::ranges::find(_actualEvents, eventName, &EventConfig::EventName);
    // The running events are updated only once a minute, but after its end an event already has the dates of its next
    // period.
    return event != _actualEvents.end() && (*event)->FindPeriod(Now())->Contains(Now());
}

std::optional<std::string> EventManager::IsActualEventCharacter(const std::string& characterId) const {
    // If several running events list the character, the first in the schedule wins.
    for (const EventConfig* event : _actualEvents)
        if (std::ranges::count(event->Characters, characterId)) return event->EventName;
    return {};
}

// --- The schedule ----------------------------------------------------------------------------------------------------

const EventConfig* EventManager::TryGetEventConfig(const std::string& eventName) const {
    // An invalid entry is treated as if it weren't scheduled.
    const auto event = std::ranges::find(_config.Events, eventName, &EventConfig::EventName);
    return event != _config.Events.end() && event->IsValid ? &*event : nullptr;
}

EventManager::EventData* EventManager::TryGetEventData(const std::string& eventName) const {
    // The pointer leads into the map itself, so callers change what is saved. It stays valid when
    // other entries are added.
    const auto data = _data->EventsData.find(eventName);
    return data == _data->EventsData.end() ? nullptr : &data->second;
}

const EventConfig::Period* EventManager::FindPeriod(const std::string& eventName) const {
    const EventConfig* event = TryGetEventConfig(eventName);
    return event ? event->FindPeriod(Now()) : nullptr;
}

Date EventManager::GetStartDate(const std::string& eventName) const {
    const EventConfig::Period* period = FindPeriod(eventName);
    return period ? period->Start : Date();
}

Date EventManager::GetEndDate(const std::string& eventName) const {
    const EventConfig::Period* period = FindPeriod(eventName);
    return period ? period->End : Date();
}

TimeSpan EventManager::GetTimer(const std::string& eventName) const {
    const Date end = GetEndDate(eventName);
    // The default date stands for "not scheduled" and must not enter the subtraction.
    return end == Date() ? TimeSpan() : end - Now();
}

// Between two periods this is false, because the end is already that of the next one. An event
// that isn't scheduled has the default date as its end and counts as passed.
bool EventManager::IsEventPassed(const std::string& eventName) const {
    return Now() >= GetEndDate(eventName);
}

General::Discount EventManager::GetDiscountByEvent(const std::string& eventId, int value, float stepSize) const {
    if (const EventConfig* event = TryGetEventConfig(eventId))
        return General::GetDiscount(event->Discount, value, stepSize);
    Tirvo::LogError("Can't find event by id: " + eventId + "! Unable to get discount.", LogChannel);
    return {0, 0};
}

std::string EventManager::SelectSaleEventIdForCharacter(const CharacterInfo& character) {
    if (character.IsUltimate()) return GameEventIds::UltimateCharactersLiveOpsSale;
    return character.IsEpic() ? GameEventIds::EpicCharactersLiveOpsSale : "";
}

// --- Popups ----------------------------------------------------------------------------------------------------------

void EventManager::ActualizeNotifyFlag() {
    // Compares calendar days, not 24 hours: a popup seen at 23:50 is due again at 00:10. The flag
    // is only ever raised here; `SetNeedNotifyToday` can lower it.
    for (auto& [eventName, data] : _data->EventsData)
        if (data.popupLastViewedDate.Midnight() < Now().Midnight()) data.isNeedNotifyToday = true;
}

void EventManager::SetNeedNotifyToday(const std::string& eventId, bool isEnough) const {
    if (EventData* data = TryGetEventData(eventId)) data->isNeedNotifyToday = !isEnough;
}

BaseEventPopup* EventManager::TryShowUpcomingEventPopup(const std::string& eventName) const {
    const EventConfig* event = TryGetEventConfig(eventName);
    if (!event || eventName == GameEventIds::CashbackLiveOps) return nullptr;
    // While the event runs, its start is in the past and the span is negative, so nothing is
    // shown. With an offset of 24 hours, a start in 30 hours is too early and one in 20 is shown.
    const TimeSpan left = GetStartDate(eventName) - Now();
    if (left <= TimeSpan() || left.TotalHours() > event->HoursOffsetBeforeStartDateToShowPopup) return nullptr;
    if (!IsMeantForPlayer(*event)) return nullptr;
    BaseEventPopup* popup = CreateEventPopup(eventName);
    if (popup) popup->ShowAsUpcoming();
    return popup;
}

BaseEventPopup* EventManager::TryShowEventPopup(const std::string& eventName) const {
    if (!IsEventActualNow(eventName)) return nullptr;
    const EventData* data = TryGetEventData(eventName);
    return data && data->isNeedNotifyToday ? CreateEventPopup(eventName) : nullptr;
}

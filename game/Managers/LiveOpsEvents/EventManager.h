#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/Helpers/General.h"
#include "game/Managers/LiveOpsEvents/EventsConfig.h"
#include "game/Managers/LiveOpsEvents/GameEventIds.h"
#include "game/Storage/IStorage.h"

#include <map>

class BaseEventPopup;
class BaseScreen;
class CashbackLiveOpsManager;
class CharacterInfo;
class Game;

/// Knows which sales and other events of the schedule run now for this player, and opens their popups. Events begin and
/// end at full minutes.
class EventManager : public Referable {
public:
    static constexpr const char* LogChannel = "EventManager";

    /// What is saved of an event. Dates are local time.
    struct EventData {
        Date activationDateTime;  ///< the default date while it doesn't run
        Date endDateTime;         ///< kept for two days after the end, during which the event can't begin again
        bool isNeedNotifyToday = false;
        Date popupLastViewedDate;

        RECORD(EventData, activationDateTime, endDateTime, isNeedNotifyToday, popupLastViewedDate)
    };

    EventManager(IStorage& storage, const EventsConfig& schedule);
    ~EventManager() override;
    static Task<> Build(Game& game);
    /// Reports events that ended while the game was closed, so listeners that need to know must subscribe before.
    void Init();
    void SlowUpdate() { ActualizeEventsIfRequired(); }

    // Queries never start or end an event; only `SlowUpdate` does.
    virtual bool IsEventActualNow(const std::string& eventName) const;
    /// In the order of the schedule.
    const std::vector<const EventConfig*>& ActualEvents() const { return _actualEvents; }
    /// The running event that lists this character.
    virtual std::optional<std::string> IsActualEventCharacter(const std::string& characterId) const;

    /// Null when the event isn't scheduled.
    virtual const EventConfig* TryGetEventConfig(const std::string& eventName) const;
    /// Null when nothing is saved of the event yet.
    EventData* TryGetEventData(const std::string& eventName) const;
    /// The dates of the running period, or of the next one. A countdown must read them once, when it begins, because
    /// right after the end they belong to the next period. The default date when the event isn't scheduled.
    virtual Date GetStartDate(const std::string& eventName) const;
    virtual Date GetEndDate(const std::string& eventName) const;
    /// The time until that end. Zero when the event isn't scheduled, negative after its last period.
    TimeSpan GetTimer(const std::string& eventName) const;
    bool IsEventPassed(const std::string& eventName) const;
    /// Whether the event is open to this player on a date on which it runs. That depends on the time since the install,
    /// the language and the payer cohort.
    bool WillBeOpen(const EventConfig& event, Date date) const;
    /// Logs an error and returns zeros when the event isn't scheduled. Doesn't check whether it runs.
    General::Discount GetDiscountByEvent(const std::string& eventId, int value, float stepSize = 5) const;
    /// Empty for a character that is never on sale.
    static std::string SelectSaleEventIdForCharacter(const CharacterInfo& character);

    /// Whether the game has an event of this name.
    static bool IsKnown(std::string_view eventName);

    // These return null when there is nothing to show, or when the topmost screen doesn't allow it yet.
    // `EventPopups.cpp` lists the popups and screens of all events.
    BaseEventPopup* CreateEventPopup(const std::string& eventName) const;
    /// At the player's request: without the switch that keeps the popup away for the day.
    BaseEventPopup* OpenEventPopup(const std::string& eventName) const;
    BaseScreen* CreateScreen(const std::string& eventName) const;
    /// For the popups at the start of the game: shortly before the event, and while it runs.
    BaseEventPopup* TryShowUpcomingEventPopup(const std::string& eventName) const;
    BaseEventPopup* TryShowEventPopup(const std::string& eventName) const;
    /// `isEnough` is true when the player doesn't want to see the popup again today.
    void SetNeedNotifyToday(const std::string& eventId, bool isEnough) const;

    /// Null before `Init`.
    ::CashbackLiveOpsManager* CashbackLiveOpsManager() const { return _cashback.Get(); }

    Event<const std::string&> OnEventStarted;
    Event<const std::string&> OnEventEnded;
    /// The running events were updated, which happens once a minute. Raised before the two events above.
    Event<> OnActualized;

private:
    struct EventManagerData {
        std::map<std::string, EventData> EventsData;

        RECORD(EventManagerData, EventsData)
        SAVE_ITEM("EventManagerData")
    };

    void ActualizeEventsIfRequired();
    std::vector<std::string> FinishCurrentEvents();
    bool CanBeStarted(const EventConfig& event) const;
    void ActualizeNotifyFlag();
    const EventConfig::Period* FindPeriod(const std::string& eventName) const;

    const EventsConfig& _config;
    std::shared_ptr<EventManagerData> _data;
    std::vector<const EventConfig*> _actualEvents;
    Date _lastActualizeDateTime;
    std::string _lastActualizeLanguage;
    Own<::CashbackLiveOpsManager> _cashback;
};

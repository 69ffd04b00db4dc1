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

/// Knows which sales and other events of the studio's schedule run now for this player, and opens their popups. Events
/// begin and end with the minute.
class EventManager : public Referable {
public:
    static constexpr const char* LogChannel = "EventManager";

    /// What is saved of an event. Dates are the player's own.
    struct EventData {
        Date activationDateTime;  ///< the very first date while it doesn't run
        Date endDateTime;         ///< as the schedule said last; kept for two days, during which it can't begin again
        bool isNeedNotifyToday = false;
        Date popupLastViewedDate;

        RECORD(EventData, activationDateTime, endDateTime, isNeedNotifyToday, popupLastViewedDate)
    };

    EventManager(IStorage& storage, const EventsConfig& schedule);
    ~EventManager() override;
    static Task<> Build(Game& game);
    /// Whoever must hear what has ended while the game was closed listens before this.
    void Init();
    void SlowUpdate() { ActualizeEventsIfRequired(); }

    // A question changes nothing and tells nobody: an event begins for all with the next tick.
    virtual bool IsEventActualNow(const std::string& eventName) const;
    /// In the order of the schedule.
    const std::vector<const EventConfig*>& ActualEvents() const { return _actualEvents; }
    /// The running event that is about this person.
    virtual std::optional<std::string> IsActualEventCharacter(const std::string& characterId) const;

    /// Null when it isn't scheduled.
    virtual const EventConfig* TryGetEventConfig(const std::string& eventName) const;
    /// Null when it was never due.
    EventData* TryGetEventData(const std::string& eventName) const;
    /// Of the time for which it runs, or of the next one. So a countdown asks once, when it begins: a second after the
    /// end these answer for the weeks to come. The very first date when it isn't scheduled.
    virtual Date GetStartDate(const std::string& eventName) const;
    virtual Date GetEndDate(const std::string& eventName) const;
    /// Until that end. Zero when it isn't scheduled, negative when it won't come again.
    TimeSpan GetTimer(const std::string& eventName) const;
    bool IsEventPassed(const std::string& eventName) const;
    /// Whether the studio lets this player in on that date: it keeps new ones waiting, and chooses by language and
    /// cohort. The date must be one on which the event runs.
    bool WillBeOpen(const EventConfig& event, Date date) const;
    /// Zeros, and a line in the log, when it isn't scheduled. Whether it runs is for the caller to ask.
    General::Discount GetDiscountByEvent(const std::string& eventId, int value, float stepSize = 5) const;
    /// "" for somebody who is never on sale.
    static std::string SelectSaleEventIdForCharacter(const CharacterInfo& character);

    // The popups and screens of events are null when there is nothing to show, or when they have to wait for the
    // topmost screen. `EventPopups.cpp` has their list.
    BaseEventPopup* CreateEventPopup(const std::string& eventName) const;
    /// For who asks for it: without the switch that keeps it away for the day.
    BaseEventPopup* OpenEventPopup(const std::string& eventName) const;
    BaseScreen* CreateScreen(const std::string& eventName) const;
    /// For the greetings: shortly before its start, and while it runs.
    BaseEventPopup* TryShowUpcomingEventPopup(const std::string& eventName) const;
    BaseEventPopup* TryShowEventPopup(const std::string& eventName) const;
    /// Whether the player wants to see no more of its popup today.
    void SetNeedNotifyToday(const std::string& eventId, bool isEnough) const;

    /// Null before `Init`.
    ::CashbackLiveOpsManager* CashbackLiveOpsManager() const { return _cashback.Get(); }

    Event<const std::string&> OnEventStarted;
    Event<const std::string&> OnEventEnded;
    /// The running events were looked over, which happens once a minute; before the two above.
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

#pragma once

#include "engine/Core/Event.h"
#include "game/Helpers/General.h"
#include "game/Managers/LiveOpsEvents/GameEventIds.h"

class CharacterInfo;

/// One event of the schedule.
struct EventConfig {
    std::string EventName;
    std::vector<std::string> Characters;
    float Discount = 0;  ///< 0.3 is 30 %
};

/// Sales and other events, as the rest of the game knows them. There is no schedule yet, so none of them ever runs; a
/// test lets one run by overriding.
class EventManager : public Referable {
public:
    static constexpr const char* LogChannel = "EventManager";

    virtual bool IsEventActualNow(const std::string& /*eventName*/) { return false; }
    /// Null when it isn't scheduled.
    virtual const EventConfig* TryGetEventConfig(const std::string& /*eventName*/) const { return nullptr; }
    /// Local time; the very first date when it isn't scheduled.
    virtual Date GetEndDate(const std::string& /*eventName*/) const { return {}; }
    /// The running event that is about this person.
    virtual std::optional<std::string> IsActualEventCharacter(const std::string& /*characterId*/) { return {}; }

    /// Zero when it isn't scheduled, negative after its end.
    TimeSpan GetTimer(const std::string& eventName) const;
    /// Zeros, and a line in the log, when it isn't scheduled.
    General::Discount GetDiscountByEvent(const std::string& eventId, int value, float stepSize = 5) const;
    /// "" for somebody who is never on sale.
    static std::string SelectSaleEventIdForCharacter(const CharacterInfo& character);

    Event<const std::string&> OnEventStarted;
    Event<const std::string&> OnEventEnded;
};

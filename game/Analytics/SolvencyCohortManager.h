#pragma once

#include "engine/Core/Event.h"

#include <string>

/// Sorts players by what they spend, and opens offers to them by that. There are no cohorts yet: the player is in none,
/// and every gate is open.
class SolvencyCohortManager : public Referable {
public:
    virtual bool IsGameEventAvailable(const std::string& /*gameEventId*/, bool /*isNeedToUpdateCohort*/) {
        return true;
    }
    virtual std::string CurrentSolvencyRateId() const { return ""; }

    Event<> OnScoringPeriodChanged;
};

#pragma once

#include "engine/Core/Ref.h"
#include "game/Managers/ITimeManager.h"

#include <map>
#include <optional>
#include <string>

/// Named end times of cooldowns. They aren't saved.
class TimersManager : public Referable {
public:
    explicit TimersManager(const ITimeManager& time) : _time(time) {}

    /// Replaces a timer of the same name.
    void AddTimer(const std::string& id, Date endDateUtc) { _timers[id] = endDateUtc; }
    /// The end of a running timer. A timer that has ended is removed.
    std::optional<Date> TryGetTimer(const std::string& id);

private:
    const ITimeManager& _time;
    std::map<std::string, Date> _timers;
};

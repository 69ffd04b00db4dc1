/*
 * Looks up the end time stored under a name and drops it once the clock has reached it.
 */
#include "game/Managers/TimersManager.h"

std::optional<Date> TimersManager::TryGetTimer(const std::string& id) {
    const auto timer = _timers.find(id);
    if (timer == _timers.end()) return std::nullopt;
    if (timer->second > _time.UtcNow()) return timer->second;
    _timers.erase(timer);
    return std::nullopt;
}

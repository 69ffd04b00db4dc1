/*
 * Keeps a placement's view counts and works out from them whether views are left, how long to wait
 * and what the next view pays. Nothing clears the counters at midnight: readers compare the day of
 * the last view with today, and the next recorded view resets them.
 */
#include "game/Ads/AdPlacement.h"

#include "game/Managers/ITimeManager.h"

#include <algorithm>

static bool IsOfDay(const AdPlacement::PlacementState& state, Date date) {
    return state.LastViewed.Midnight() == date.Midnight();
}

bool AdPlacement::HasAnyViewsLeftToday(const PlacementState& state, int maxPerDay, Date currentDate) {
    if (maxPerDay == PlacementConfig::Unlimited) return true;
    return maxPerDay != 0 && (state.ViewedCount < maxPerDay || !IsOfDay(state, currentDate));
}

void AdPlacement::RefreshStateViewed(PlacementState& state, Date currentDate) {
    if (!IsOfDay(state, currentDate)) state.ViewedCount = state.ViewedPerSessionCount = 0;
}

void AdPlacement::SetStateViewed(PlacementState& state, Date currentDate) {
    // Must come before LastViewed is overwritten: three views yesterday then give 1 today, not 4.
    RefreshStateViewed(state, currentDate);
    state.LastViewed = currentDate;
    ++state.ViewedCount;
    ++state.ViewedPerSessionCount;
}

int AdPlacement::ViewsToday() const {
    return IsOfDay(*_state, _time.UtcNow()) ? std::max(0, _state->ViewedCount) : 0;
}

void AdPlacement::SetViewed() {
    if (_config.Enabled()) SetStateViewed(*_state, _time.UtcNow());
}

void AdPlacement::RefreshViewed() {
    if (_config.Enabled()) RefreshStateViewed(*_state, _time.UtcNow());
}

TimeSpan AdPlacement::GetCooldownRemainingTime() const {
    if (!_config.Enabled()) return {};
    const Date now = _time.UtcNow();
    if (!HasAnyViewsLeftToday(*_state, _config.MaxPerDay, now))
        return _state->LastViewed.Midnight() + TimeSpan::Days(1) - now;
    // If the clock was ahead at the last view, the wait would be longer than the cooldown. It counts as over then.
    const TimeSpan wait = _state->LastViewed + _config.GetCooldown() - now;
    // Last viewed at 13:00 with a cooldown of 30 minutes and read at 12:00, the wait is 90 minutes
    // and becomes zero.
    return wait <= _config.GetCooldown() ? wait : TimeSpan();
}

int AdPlacement::GetReward() const {
    if (!_config.Enabled() || _config.Rewards.empty()) return 0;
    // With three rewards and three views today, 3 % 3 = 0, so the fourth view pays the first
    // reward again.
    return _config.Rewards[static_cast<std::size_t>(ViewsToday()) % _config.Rewards.size()];
}

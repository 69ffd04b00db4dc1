/*
 * Adds the focused time of this process to the player's saved total, which is also where the total
 * is read from.
 */
#include "game/Analytics/SessionTimeHandler.h"

#include "engine/Core/Clock.h"
#include "game/Player/Player.h"

#include <limits>

void SessionTimeHandler::UpdatePlayedTime() {
    if (_player.TotalPlayedSeconds() >= std::numeric_limits<float>::max()) _player.SetTotalPlayedSeconds(0);
    // The first update fixes the base. The saved total already includes what earlier handlers
    // counted, so that part is subtracted: with 1000 saved and 300 counted, a count of 310 gives
    // 1010.
    if (!_totalPlayedSeconds) {
        _totalPlayedSeconds = _player.TotalPlayedSeconds();
        _countedBefore = _countedSeconds;
    }
    _countedSeconds = Clock::SinceStart() - _secondsWhileNotFocused;
    _player.SetTotalPlayedSeconds(static_cast<float>(*_totalPlayedSeconds + _countedSeconds - _countedBefore));
}

void SessionTimeHandler::UpdateFocusTime(bool hasFocus) {
    if (!hasFocus) {
        _onPauseStartDateTime = _timeManager.UtcNow();
    } else if (_onPauseStartDateTime != Date()) {
        // Clearing the start keeps a repeated focus event from adding the same pause twice.
        _secondsWhileNotFocused += (_timeManager.UtcNow() - std::exchange(_onPauseStartDateTime, {})).TotalSeconds();
    }
}

float SessionTimeHandler::TotalPlayedSeconds() const {
    return _player.TotalPlayedSeconds();
}

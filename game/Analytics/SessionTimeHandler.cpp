#include "game/Analytics/SessionTimeHandler.h"

#include "engine/Core/Clock.h"
#include "game/Player/Player.h"

#include <limits>

void SessionTimeHandler::UpdatePlayedTime() {
    if (_player.TotalPlayedSeconds() >= std::numeric_limits<float>::max()) _player.SetTotalPlayedSeconds(0);
    if (!_totalPlayedSeconds) {
        _totalPlayedSeconds = _player.TotalPlayedSeconds();
        _countedBefore = _countedSeconds;
    }
    _countedSeconds = Clock::SinceStart();
    const double played = _countedSeconds - _countedBefore - _secondsWhileNotFocused;
    _player.SetTotalPlayedSeconds(static_cast<float>(*_totalPlayedSeconds + played));
}

void SessionTimeHandler::UpdateFocusTime(bool hasFocus) {
    if (!hasFocus) {
        _onPauseStartDateTime = _timeManager.UtcNow();
    } else if (_onPauseStartDateTime != Date()) {
        _secondsWhileNotFocused += (_timeManager.UtcNow() - std::exchange(_onPauseStartDateTime, {})).TotalSeconds();
        // After a long absence the game begins anew, and the next scene must not count the time away.
        _countedSeconds = Clock::SinceStart();
    }
}

float SessionTimeHandler::TotalPlayedSeconds() const {
    return _player.TotalPlayedSeconds();
}

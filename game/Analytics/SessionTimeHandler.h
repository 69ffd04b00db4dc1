#pragma once

#include "engine/Core/Ref.h"
#include "game/Managers/ITimeManager.h"

#include <optional>

class Player;

/// Counts how long the player has played in all, without the time that the game was put away.
class SessionTimeHandler : public Referable {
public:
    SessionTimeHandler(const ITimeManager& timeManager, Player& player) : _timeManager(timeManager), _player(player) {}

    /// Every second.
    void UpdatePlayedTime();
    void UpdateFocusTime(bool hasFocus);
    float TotalPlayedSeconds() const;

private:
    /// What an earlier scene of this process has counted already.
    static inline double _countedSeconds = 0;

    const ITimeManager& _timeManager;
    Player& _player;
    std::optional<float> _totalPlayedSeconds;
    double _countedBefore = 0;
    double _secondsWhileNotFocused = 0;
    Date _onPauseStartDateTime;
};

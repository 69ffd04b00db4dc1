#pragma once

#include "engine/Core/Ref.h"
#include "game/Managers/ITimeManager.h"

#include <optional>

class Player;

/// Counts the total time played, without the time in the background.
class SessionTimeHandler : public Referable {
public:
    SessionTimeHandler(const ITimeManager& timeManager, Player& player) : _timeManager(timeManager), _player(player) {}

    /// Called every second.
    void UpdatePlayedTime();
    void UpdateFocusTime(bool hasFocus);
    float TotalPlayedSeconds() const;

private:
    /// The time that earlier scenes of this process have already counted.
    static inline double _countedSeconds = 0;
    static inline double _secondsWhileNotFocused = 0;  ///< in all scenes of this process

    const ITimeManager& _timeManager;
    Player& _player;
    std::optional<float> _totalPlayedSeconds;
    double _countedBefore = 0;
    Date _onPauseStartDateTime;
};

/*
 * Adds the button's seconds to one of the two offsets that TimeManager holds.
 */
#include "game/Cheats/TimeCheatButton.h"

#include "engine/Ui/Button.h"
#include "game/Game.h"
#include "game/Managers/TimeManager.h"

REGISTER_COMPONENT(TimeCheatButton)

void TimeCheatButton::OnCreate() {
    Get<Button>()->OnClick.Add(this, [this] { Move(); });
}

void TimeCheatButton::Move() const {
    TimeManager& time = *Game::TimeManager();
    // Taps add up: from 0, two taps of 3600 give 7200. Zero seconds start from an empty offset,
    // which clears the chosen one.
    const TimeSpan before = _seconds == 0      ? TimeSpan()
                            : _fromNextSession ? time.NextSessionDebugOffset()
                                               : time.DebugOffset();
    const TimeSpan offset = before + TimeSpan::Seconds(_seconds);
    _fromNextSession ? time.NextSessionDebugOffset(offset) : time.DebugOffset(offset);
}

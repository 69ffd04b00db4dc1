/*
 * Reports a minute spent in a chat to ChatsManager about once every 60 seconds while its routine
 * runs.
 */
#include "game/Chat/ChatComponents/ChatTimeTracker.h"

#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/TimeManager.h"

REGISTER_COMPONENT(ChatTimeTracker)

void ChatTimeTracker::Init() {
    _timeUtcCachedPerMinute = Game::TimeManager()->UtcNow();
}

void ChatTimeTracker::StartTrackTimePerMinute() {
    if (!_timeTrackingRoutine) _timeTrackingRoutine = Run(TrackTimePerMinute());
}

void ChatTimeTracker::StopTrackTimePerMinute() {
    if (_timeTrackingRoutine) StopRoutine(std::exchange(_timeTrackingRoutine, nullptr));
}

Routine ChatTimeTracker::TrackTimePerMinute() {
    for (;;) {
        co_await Wait::Seconds(60);
        const Date now = Game::TimeManager()->UtcNow();
        // Two running trackers share the time of the last count. If one counts at 12:00:00, the
        // other, waking at 12:00:30, finds 30 seconds and skips.
        if (now - _timeUtcCachedPerMinute < TimeSpan::Minutes(1)) continue;
        _timeUtcCachedPerMinute = now;
        Game::ChatsManager()->RegisterChatAction(ChatActionType::ChatMinutePassed);
    }
}

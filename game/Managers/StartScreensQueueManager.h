#pragma once

#include "engine/Core/Task.h"

/// What greets the player at the start of a session, one after the other. The feature itself builds on this; while
/// there is none, `Game::StartScreensQueueManager()` is null.
class StartScreensQueueManager : public Referable {
public:
    /// Once per start of the game.
    virtual Task<> StartShowingQueue() = 0;
    /// Others keep their own popups back until then.
    bool IsQueueEnded() const { return _isQueueEnded; }

protected:
    bool _isQueueEnded = false;
};

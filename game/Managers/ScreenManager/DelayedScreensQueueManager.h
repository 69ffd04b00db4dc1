#pragma once

#include <vector>

class ClassInfo;
class ScreenManager;

/// Screens that couldn't open because of a lock. They are tried again whenever a screen closes.
class DelayedScreensQueueManager {
public:
    static constexpr const char* LogChannel = "DelayedScreensQueueManager";

    explicit DelayedScreensQueueManager(ScreenManager& screenManager) : _screenManager(screenManager) {}

    /// False when the screen is already in the queue.
    bool TryAddToQueue(const ClassInfo& screenType);
    bool IsScreenInDelayedQueue(const ClassInfo& screenType) const;
    void TryShowScreensInQueue();

private:
    ScreenManager& _screenManager;
    std::vector<const ClassInfo*> _screensQueue;
};

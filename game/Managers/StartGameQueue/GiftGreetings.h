#pragma once

#include "game/Managers/StartScreensQueueManager.h"

/// The greetings that there are so far: the gifts, and the little show behind the first of them. It stands in for the
/// whole queue, which knows of offers and events too, and goes when that comes.
class GiftGreetings : public StartScreensQueueManager {
public:
    Task<> StartShowingQueue() override;
};

#pragma once

#include "engine/Core/Event.h"

/// The free rewards of the store, as the rest of the game knows them. The feature itself builds on this; while there is
/// none, `Game::RewardController()` is null.
class RewardController : public Referable {
public:
    /// 0 to 3.
    virtual int CountAvailableRewards() const = 0;

    Event<> OnGemsAdVideoStatusChange;
    Event<> OnDailyRewardStatusChange;
    Event<> OnNightRewardStatusChange;
};

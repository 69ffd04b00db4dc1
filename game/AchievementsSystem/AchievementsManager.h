#pragma once

#include "engine/Core/Event.h"

#include <string>

/// The achievements, as the rest of the game knows them. The feature itself builds on this; while there is none,
/// `Game::AchievementsManager()` is null.
class AchievementsManager : public Referable {
public:
    virtual int GetCompletedNotClaimedAchievementsCount() const = 0;

    /// These hear the achievement's id.
    Event<const std::string&> OnAchievementCompleted;
    Event<const std::string&> OnAchievementClaimed;
};

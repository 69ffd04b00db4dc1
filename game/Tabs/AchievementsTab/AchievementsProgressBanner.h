#pragma once

#include "game/UIElements/Goals/GoalsBanner.h"

/// Shows how many achievements are completed with all their levels.
class AchievementsProgressBanner : public GoalsBanner {
    COMPONENT(AchievementsProgressBanner, GoalsBanner)

public:
    void Init(int completedCount, int total);
};

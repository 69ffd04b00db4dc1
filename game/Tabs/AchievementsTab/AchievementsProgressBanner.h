#pragma once

#include "game/UIElements/Goals/GoalsBanner.h"

/// How many achievements have all their stars.
class AchievementsProgressBanner : public GoalsBanner {
    COMPONENT(AchievementsProgressBanner, GoalsBanner)

public:
    void Init(int completedCount, int total);
};

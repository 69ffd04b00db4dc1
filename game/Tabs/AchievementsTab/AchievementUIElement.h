#pragma once

#include "game/UIElements/Goals/AchievementStars.h"
#include "game/UIElements/Goals/GoalRow.h"

/// One achievement: a star for each level, and how far the present one is.
class AchievementUIElement : public GoalRow {
    COMPONENT(AchievementUIElement, GoalRow, _stars)

public:
    static constexpr const char* LogChannel = "AchievementUIElement";

    static State StateOf(const Achievement& achievement);

    /// It must have its settings.
    void Init(Achievement& achievement);

protected:
    void Claim() override;

private:
    Ref<AchievementStars> _stars;
    Ref<Achievement> _achievement;
};

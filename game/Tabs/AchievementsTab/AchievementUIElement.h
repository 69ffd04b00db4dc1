#pragma once

#include "game/UIElements/Goals/AchievementStars.h"
#include "game/UIElements/Goals/GoalRow.h"

/// The row of one achievement, with a star for each level and the progress of the current one.
class AchievementUIElement : public GoalRow {
    COMPONENT(AchievementUIElement, GoalRow, _stars)

public:
    static constexpr const char* LogChannel = "AchievementUIElement";

    static State StateOf(const Achievement& achievement);

    /// The achievement must have settings.
    void Init(Achievement& achievement);

protected:
    void Claim() override;

private:
    Ref<AchievementStars> _stars;
    Ref<Achievement> _achievement;
};

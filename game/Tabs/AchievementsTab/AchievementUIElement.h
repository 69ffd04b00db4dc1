#pragma once

#include "game/UIElements/Goals/GoalRow.h"

class Achievement;

/// One achievement: a star for each level, and how far the present one is.
class AchievementUIElement : public GoalRow {
    COMPONENT(AchievementUIElement, GoalRow, _levelImages, _activeLevelColor, _inactiveLevelColor)

public:
    static constexpr const char* LogChannel = "AchievementUIElement";

    static State StateOf(const Achievement& achievement);

    /// It must have its settings.
    void Init(Achievement& achievement);

protected:
    void Claim() override;

private:
    void ShowLevels();

    std::vector<Ref<Image>> _levelImages;
    Color _activeLevelColor;
    Color _inactiveLevelColor;
    Ref<Achievement> _achievement;
};

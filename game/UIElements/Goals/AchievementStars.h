#pragma once

#include "engine/Ui/Image.h"

class Achievement;

/// Shows a star for each level of an achievement. The stars of claimed levels are lit.
class AchievementStars : public Component {
    COMPONENT(AchievementStars, Component, _levelImages, _activeLevelColor, _inactiveLevelColor)

public:
    void Show(const Achievement& achievement);

private:
    std::vector<Ref<Image>> _levelImages;
    Color _activeLevelColor;
    Color _inactiveLevelColor;
};

#pragma once

#include "engine/Ui/Image.h"

class Achievement;

/// A star for each level of an achievement, lit where the level has been claimed.
class AchievementStars : public Component {
    COMPONENT(AchievementStars, Component, _levelImages, _activeLevelColor, _inactiveLevelColor)

public:
    /// With the next star, too, if it has been earned and waits to be claimed.
    void Show(const Achievement& achievement, bool withNext = false);

private:
    std::vector<Ref<Image>> _levelImages;
    Color _activeLevelColor;
    Color _inactiveLevelColor;
};

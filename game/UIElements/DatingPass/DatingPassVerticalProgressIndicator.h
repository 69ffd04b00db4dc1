#pragma once

#include "engine/Scene/Object.h"
#include "game/Managers/DatingPass/DatingPassManager.h"

/// The vertical progress bar beside the levels. It grows with each quest, and ends at the last level.
class DatingPassVerticalProgressIndicator : public Component {
    COMPONENT(DatingPassVerticalProgressIndicator, Component, _background, _fill, _levelIndicatorHeight,
              _levelsGapHeight)

public:
    void Init(DatingPassManager::PassType passType);

private:
    void UpdateValue();

    DatingPassManager::PassType _passType = DatingPassManager::PassType::CrushPass;
    Ref<Object> _background;
    Ref<Object> _fill;
    float _levelIndicatorHeight = 80;
    float _levelsGapHeight = 220;
};

#pragma once

#include "engine/Ui/CanvasGroup.h"
#include "game/UIElements/Currency/CurrenciesContainer.h"

/// Shows the reward of a level; faded once the level is lost.
class MiniGameRewardPanel : public Component {
    COMPONENT(MiniGameRewardPanel, Component, _canvasGroup, _rewards, _unavailableAlpha)

public:
    void SetReward(const std::vector<Reward>& rewards, bool isAvailable);

private:
    Ref<CanvasGroup> _canvasGroup;
    Ref<CurrenciesContainer> _rewards;
    float _unavailableAlpha = 0.5f;
};

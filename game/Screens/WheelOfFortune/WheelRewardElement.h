#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "game/Currencies/Reward.h"

/// One petal of a wheel of fortune, with its reward. A tap explains the reward.
class WheelRewardElement : public Component {
    COMPONENT(WheelRewardElement, Component, _icon, _rewardCount, _iconInfo)

public:
    /// A booster's amount is in minutes.
    void Init(::Reward reward);
    const ::Reward& Reward() const { return _reward; }
    std::string GetRewardText() const;

protected:
    void OnCreate() override;

private:
    void ShowWheelElementInfo() const;

    Ref<Image> _icon;
    Ref<Label> _rewardCount;
    Ref<Button> _iconInfo;
    ::Reward _reward;
};

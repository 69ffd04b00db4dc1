#pragma once

#include "engine/Ui/Label.h"
#include "game/Currencies/Reward.h"
#include "game/UIElements/DrumView.h"

/// A drum of rewards: below each picture its amount, which rolls along.
class RewardDrum : public DrumView {
    COMPONENT(RewardDrum, DrumView, _amounts, _amountsAngle)

public:
    void SetRewards(const std::vector<Reward>& rewards);
    void SetAngle(float angle) override;

private:
    std::vector<Ref<Label>> _amounts;  ///< three take turns
    float _amountsAngle = -30;         ///< degrees from a picture to its amount

    std::vector<Reward> _rewards;
};

#pragma once

#include "engine/Ui/Label.h"
#include "game/Currencies/Reward.h"
#include "game/UIElements/DrumView.h"

/// A drum of rewards, with the amount below each picture.
class RewardDrum : public DrumView {
    COMPONENT(RewardDrum, DrumView, _amounts)

public:
    void SetRewards(const std::vector<Reward>& rewards);
    void SetAngle(float angle) override;

private:
    std::vector<Ref<Label>> _amounts;  ///< three labels are reused

    std::vector<Reward> _rewards;
};

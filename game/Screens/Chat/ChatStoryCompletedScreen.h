#pragma once

#include "engine/Ui/Button.h"
#include "game/Currencies/Reward.h"
#include "game/Screens/BaseScreen.h"

class CharacterInfo;
class CharacterText;
class LoadableIcon;
class RewardsContainer;

/// The reward screen for a completed story. The reward is given and marked as claimed only when the player collects it.
class ChatStoryCompletedScreen : public BaseScreen {
    COMPONENT(ChatStoryCompletedScreen, BaseScreen, _avatar, _thanksText, _collectButton, _rewardsContainer)

public:
    /// The callback marks the reward as claimed. Both are saved together.
    void Init(CharacterInfo& characterInfo, std::function<void()> onRewardCollected);

    bool IsFullscreenOpaqueInitialValue() const override { return false; }

protected:
    void OnCreate() override;
    /// The template has its own fade in.
    void Appear() override {}

private:
    void Collect();

    Ref<LoadableIcon> _avatar;
    Ref<CharacterText> _thanksText;
    Ref<Button> _collectButton;
    Ref<RewardsContainer> _rewardsContainer;

    std::vector<Reward> _rewards;
    std::function<void()> _onRewardCollected;
};

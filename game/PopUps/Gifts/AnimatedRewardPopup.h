#pragma once

#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "game/Currencies/Reward.h"
#include "game/Screens/PopupScreen.h"

/// Reveals one reward. The caller grants it in `onCompleted`, which also runs when the game goes to the background.
class AnimatedRewardPopup : public PopupScreen {
    COMPONENT(AnimatedRewardPopup, PopupScreen, _winText, _rewardText, _completeButton, _rewardImage, _rewardIcon,
              _raysImage, _whiteVfx, _yellowVfx)

public:
    void Init(Reward reward, std::string_view winText, BoosterUnits boosterUnits = BoosterUnits::Minutes);
    void Init(CurrencyType type, std::string_view rewardText, std::string_view winText);
    void Complete();

    /// Called once, before the popup closes.
    std::function<void()> onCompleted;

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    void FollowFocus(bool hasFocus);

    Ref<Label> _winText;
    Ref<Label> _rewardText;
    Ref<Button> _completeButton;
    Ref<Image> _rewardImage;
    Ref<Image> _rewardIcon;
    Ref<Graphic> _raysImage;
    Ref<Object> _whiteVfx;
    Ref<Object> _yellowVfx;

    bool _hasReward = false;
    bool _isCompleted = false;
};

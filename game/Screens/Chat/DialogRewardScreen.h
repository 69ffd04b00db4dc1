#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/Particles.h"
#include "game/Screens/BaseScreen.h"

class CharacterInfo;
class CharacterText;
class LoadableIcon;
class SimpleScreenFadeAnimation;

/// The reward screen for a new relationship level. The gems are given as soon as it opens; a rewarded video multiplies
/// them.
class DialogRewardScreen : public BaseScreen {
    COMPONENT(DialogRewardScreen, BaseScreen, _icon, _watchAdButton, _collectButton, _continueButton, _rewardText,
              _levelText, _titleText, _closerText, _avatarRoot, _avatarStretchingDuration, _heartRoot,
              _heartExplosionEffects, _heartbeatEffect, _words, _contentRoot, _continueContentRoot, _collectCanvasGroup,
              _delayToShowCollectButton, _fadeDuration, _simpleScreenFadeAnimation)

public:
    static constexpr const char* LogChannel = "DialogRewardScreen";
    static constexpr const char* NoInterstitialTitleLocalizationKey = "interstitial_level_up";
    static constexpr const char* HasInterstitialTitleLocalizationKey = "interstitial_reward";

    /// To be called right after the screen was opened. Pays the reward at once.
    void SetReward(CharacterInfo& characterInfo, int reward);
    void CollectReward();
    /// Raised when the flying gems reach their counter, which is after the screen has closed.
    Event<>& OnRewardingAnimationDone() const { return *_onRewardingAnimationDone; }

    bool DeactivateOnSleep() const override { return false; }
    bool IsFullscreenOpaqueInitialValue() const override { return false; }

protected:
    void OnCreate() override;
    void Appear() override;

private:
    Routine Celebrate();
    Routine ShowContent();
    void Reveal(CanvasGroup& group) const;
    void OnContinueButtonClicked();
    void ToVideoAd();
    void SetButtonsInteractable(bool areInteractable);

    Ref<LoadableIcon> _icon;
    Ref<Button> _watchAdButton;
    Ref<Button> _collectButton;
    Ref<Button> _continueButton;  ///< leads through an advert
    Ref<Label> _rewardText;
    Ref<Label> _levelText;
    Ref<Label> _titleText;
    Ref<CharacterText> _closerText;
    Ref<Object> _avatarRoot;
    double _avatarStretchingDuration = 0.3;
    Ref<Object> _heartRoot;
    std::vector<Ref<Particles>> _heartExplosionEffects;
    Ref<CanvasGroup> _heartbeatEffect;
    Ref<CanvasGroup> _words;
    Ref<CanvasGroup> _contentRoot;
    Ref<CanvasGroup> _continueContentRoot;
    Ref<CanvasGroup> _collectCanvasGroup;
    double _delayToShowCollectButton = 2;
    double _fadeDuration = 0.3;
    Ref<SimpleScreenFadeAnimation> _simpleScreenFadeAnimation;

    int _defaultReward = 0;
    int _adReward = 0;
    const std::shared_ptr<Event<>> _onRewardingAnimationDone = std::make_shared<Event<>>();
};

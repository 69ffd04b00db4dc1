#pragma once

#include "game/Managers/MiniGames/LuckyChanceConfig.h"
#include "game/Screens/BaseScreen.h"
#include "game/UIElements/Currency/CurrenciesContainer.h"
#include "game/UIElements/MiniGames/RewardDrum.h"

class Button;

/// Sells a spin of the lucky drum and shows its possible rewards. `LuckyChanceManager` opens it, and spins the drum
/// once the purchase has succeeded.
class LuckyChanceScreen : public BaseScreen {
    COMPONENT(LuckyChanceScreen, BaseScreen, _background, _backButton, _drum, _currenciesContainer, _countText,
              _spinButton, _leverSound, _winSound, _knob, _knobPath, _appearanceAnimationElements, _regularElements,
              _goodLuckText, _rays)

public:
    using SpinGroup = LuckyChanceConfig::SpinGroup;
    static constexpr double DrumSpinDuration = 7;
    static constexpr int FullDrumRotations = 4;

    void SetSpinGroup(const SpinGroup& spinGroup);
    /// When false, a good-luck text replaces the button.
    void SetBuyButtonEnabled(bool value);
    /// Calls back at once if the page has already appeared.
    void SetAppearanceAnimationCompletedCallback(std::function<void()> callback);
    void StartSpinAnimation(Reward reward);
    bool IsSpinning() const { return _isSpinning; }

    bool IsFullscreenOpaqueInitialValue() const override { return false; }
    Reminders AllowedReminders() const override { return Reminders::None; }
    void OnScreenFocusEnter() override;

protected:
    void OnCreate() override;
    void OnStart() override;
    void OnDestroy() override;

private:
    void StartAppearanceAnimation();
    void EndAppearanceAnimation();
    void OnSpinButtonClicked();
    void ShowReward();

    Ref<Object> _background;  ///< a circle that grows while the page appears
    Ref<Button> _backButton;
    Ref<RewardDrum> _drum;
    Ref<CurrenciesContainer> _currenciesContainer;
    Ref<Label> _countText;
    Ref<Button> _spinButton;
    ClipPtr _leverSound;
    ClipPtr _winSound;
    Ref<Object> _knob;
    float _knobPath = 280;  ///< how far down the knob is pulled
    Ref<CanvasGroup> _appearanceAnimationElements;
    Ref<CanvasGroup> _regularElements;
    Ref<Object> _goodLuckText;
    Ref<Object> _rays;

    SpinGroup _spinGroup;
    Reward _reward;
    bool _appearanceAnimationCompleted = false;
    std::function<void()> _appearanceAnimationCompletedCallback;
    bool _isSpinning = false;
    bool _isRewardShown = false;
};

#pragma once

#include "game/Currencies/Reward.h"
#include "game/PopUps/LiveOps/BaseEventPopup.h"

class CashbackLiveOpsManager;
class CurrenciesContainer;
class Image;
class Label;
class ProgressBar;
class ShakeAnimation;

/// The popup of the cashback event: shows how many gems are left to spend for the reward. Once the reward is earned and
/// the event is over, closing the popup pays it.
class CashbackLiveOpsPopup : public BaseEventPopup {
    COMPONENT(CashbackLiveOpsPopup, BaseEventPopup, _title, _description, _okButtonText, _timerContainer, _promise,
              _progressBar, _progressText, _gemsCounter, _gemsIcon, _plusSign, _giftButton, _closedGift, _openedGift,
              _returned, _rewards, _minShakeTimeoutSeconds, _maxShakeTimeoutSeconds)

public:
    std::string EventId() const override;
    void CloseScreen() override;

protected:
    void OnCreate() override;
    void OnStart() override;
    void OnScreenShowed() override;
    void ShowAsRunning() override;
    /// Stays open: `OnEventEnded` comes a moment later, and decides between the reward and closing.
    void OnTimeIsUp() override {}
    /// Remembers the time at which the popup closes, not at which it opened.
    void RememberView(Date lastViewedDate) const override;

private:
    void OnEventEnded(const std::string& eventId);
    void Refresh();
    void ShowPromise();
    void ShowReturned();
    std::string_view SelectDescription() const;
    Routine ShakeGift();
    void OpenOtherRewardsScreen();

    Ref<TextLocalizer> _title;
    Ref<TextLocalizer> _description;
    Ref<TextLocalizer> _okButtonText;
    Ref<Object> _timerContainer;
    // Shown until the reward is earned:
    Ref<Object> _promise;
    Ref<ProgressBar> _progressBar;
    Ref<Label> _progressText;
    Ref<Label> _gemsCounter;
    Ref<Object> _gemsIcon;
    Ref<Object> _plusSign;
    Ref<Button> _giftButton;
    Ref<ShakeAnimation> _closedGift;
    Ref<Object> _openedGift;
    // Shown when the reward can be collected:
    std::vector<Ref<Object>> _returned;
    Ref<CurrenciesContainer> _rewards;

    float _minShakeTimeoutSeconds = 2;
    float _maxShakeTimeoutSeconds = 3;
    RoutineRef _shaking;
};

/// Shows the contents of the gift in the cashback event.
class CashbackLiveOpsRewardsPopup : public PopupScreen {
    COMPONENT(CashbackLiveOpsRewardsPopup, PopupScreen, _rewardContainer, _headerImage, _closedGiftSprite,
              _openedGiftSprite, _okButton)

public:
    void Init(const std::vector<Reward>& rewards, bool isRewardReady);

protected:
    void OnCreate() override;

private:
    Ref<CurrenciesContainer> _rewardContainer;
    Ref<Image> _headerImage;
    SpriteRef _closedGiftSprite;
    SpriteRef _openedGiftSprite;
    Ref<Button> _okButton;
};

#pragma once

#include "game/Currencies/Reward.h"
#include "game/PopUps/LiveOps/BaseEventPopup.h"

class CashbackLiveOpsManager;
class CurrenciesContainer;
class Image;
class Label;
class ProgressBar;
class ShakeAnimation;

/// How many gems still have to be spent until some of them come home. Once they have, closing it pays them.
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
    /// By then the gems may be on their way: the event's own end decides, a moment later.
    void OnTimeIsUp() override {}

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
    // While it is still to be earned:
    Ref<Object> _promise;
    Ref<ProgressBar> _progressBar;
    Ref<Label> _progressText;
    Ref<Label> _gemsCounter;
    Ref<Object> _gemsIcon;
    Ref<Object> _plusSign;
    Ref<Button> _giftButton;
    Ref<ShakeAnimation> _closedGift;
    Ref<Object> _openedGift;
    // Once it is there:
    std::vector<Ref<Object>> _returned;
    Ref<CurrenciesContainer> _rewards;

    float _minShakeTimeoutSeconds = 2;
    float _maxShakeTimeoutSeconds = 3;
    RoutineRef _shaking;
};

/// What is in the gift.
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

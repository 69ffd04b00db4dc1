#pragma once

#include "game/Ads/AdvertisementResult.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Screens/BaseScreen.h"
#include "game/Screens/WheelOfFortune/IWheelScreen.h"
#include "game/Screens/WheelOfFortune/WheelDisc.h"
#include "game/UIElements/LocalizedTimer.h"

class WheelOfFortuneManager;

/// The daily wheel. What it stops at is drawn, paid and saved before it begins to turn; the rest is for the eyes.
class WheelOfFortuneScreen : public BaseScreen, public IWheelScreen {
    COMPONENT(WheelOfFortuneScreen, BaseScreen, _backButton, _spinFreeButton, _spinAdsButton, _spinPaidButton, _bar,
              _freeSpinText, _adsSpinText, _paidSpinText, _spinTimerBlock, _outOfSpinsBlock, _freeSpinTimer, _spinText,
              _disc, _petalsGroup, _particles, _rotationTime, _rotationTimeRandomization, _buttonSound)

public:
    static constexpr const char* LogChannel = "WheelOfFortuneScreen";

    void TrySingleSpin() override;
    void OnScreenFocusEnter() override;

protected:
    void OnCreate() override;
    void OnStart() override;
    void OnDestroy() override;

private:
    enum class WheelOfFortuneState { ReadyToSpin = 0, Spin = 1, Reward = 2 };
    enum class SpinType { Free = 0, Ads = 1, Gems = 2 };

    bool FillSectors();
    void UpdateView();
    void SetState(WheelOfFortuneState state);
    void CountDownToFreeSpin();
    void OnFilmEnded(AdvertisementResult result);
    void Spin(SpinType type);
    bool TryTakeSpin(SpinType type);
    void ShowRewardPopup();
    void FlyReward();

    Ref<Button> _backButton;
    Ref<Button> _spinFreeButton;
    Ref<Button> _spinAdsButton;
    Ref<Button> _spinPaidButton;
    Ref<Object> _bar;  ///< its title, the counter and the way back
    Ref<Object> _freeSpinText;
    Ref<Object> _adsSpinText;
    Ref<Object> _paidSpinText;
    Ref<Object> _spinTimerBlock;
    Ref<Object> _outOfSpinsBlock;
    Ref<LocalizedTimer> _freeSpinTimer;
    Ref<Object> _spinText;
    Ref<WheelDisc> _disc;
    Ref<CanvasGroup> _petalsGroup;
    Ref<Object> _particles;
    double _rotationTime = 3;
    double _rotationTimeRandomization = 0.5;
    ClipPtr _buttonSound;

    Ref<WheelOfFortuneManager> _manager;
    WheelOfFortuneState _state = WheelOfFortuneState::ReadyToSpin;
    int _wonPetal = 0;
    Reward _reward;
    bool _isAdSpin = false;
};

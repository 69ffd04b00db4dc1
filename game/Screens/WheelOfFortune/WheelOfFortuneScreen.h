/*
 * Declares the daily wheel, where a single spin is free, paid with an ad or paid with gems.
 * OnStart fills the petals before the first UpdateView, and a spin passes from TrySingleSpin
 * through Spin to TryTakeSpin.
 */
#pragma once

#include "game/Screens/WheelOfFortune/BaseWheelScreen.h"
#include "game/UIElements/LocalizedTimer.h"

class WheelOfFortuneManager;

/// The daily wheel of fortune.
class WheelOfFortuneScreen : public BaseWheelScreen {
    COMPONENT(WheelOfFortuneScreen, BaseWheelScreen, _spinFreeButton, _spinAdsButton, _spinPaidButton, _freeSpinText,
              _adsSpinText, _paidSpinText, _spinTimerBlock, _outOfSpinsBlock, _freeSpinTimer)

public:
    static constexpr const char* LogChannel = "WheelOfFortuneScreen";

    void TrySingleSpin() override;

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    // The numbers index the analytics names in Spin; a new kind needs a name there at the same
    // place.
    enum class SpinType { Free = 0, Ads = 1, Gems = 2 };

    bool FillSectors();
    void UpdateView() override;
    void CountDownToFreeSpin();
    void Spin(SpinType type);
    std::vector<RewardWithIndex> TryTakeSpin(SpinType type);

    Ref<Button> _spinFreeButton;
    Ref<Button> _spinAdsButton;
    Ref<Button> _spinPaidButton;
    Ref<Object> _freeSpinText;
    Ref<Object> _adsSpinText;
    Ref<Object> _paidSpinText;
    Ref<Object> _spinTimerBlock;
    Ref<Object> _outOfSpinsBlock;
    Ref<LocalizedTimer> _freeSpinTimer;

    Ref<WheelOfFortuneManager> _manager;
    // Only as fresh as the last UpdateView, so TrySingleSpin checks the ad again.
    bool _isAdSpin = false;
};

/*
 * Keeps a slot machine page whose behaviour hangs on a single `ScreenState`. Small predicates
 * group its five values by kind of spin and by whether a spin is ready or under way, so that code
 * can ask a question instead of listing states. Outside code may read the state through `State()`,
 * while `SetState` is private, so changes of state stay inside the class. The fields fall into two
 * groups: those named in `COMPONENT`, and the running values of the page after them.
 */
#pragma once

#include "game/Screens/BaseScreen.h"
#include "game/UIElements/DrumView.h"
#include "game/UIElements/LocalizedTimer.h"
#include "game/UIElements/MiniGames/StakeSelector.h"

class Particles;
class Plate;
class SlotMachineManager;

/// The page of "Three alike". The result is drawn, paid and saved before the drums begin to turn; the page only shows
/// it. While the button is held, one spin follows the other.
class SlotMachineScreen : public BaseScreen {
    COMPONENT(SlotMachineScreen, BaseScreen, _closeButton, _infoButton, _initialHeader, _previousWinHeader,
              _previousWinValue, _gemsSpawner, _stakeContainer, _stakeSelectionContainer, _stakeLock, _stakeSelector,
              _spinsLeftValue, _spinButtonContainer, _spinButton, _spinButtonGradientPaid, _spinButtonGradientFree,
              _outOfSpinsBottomContainer, _timeToSpinsReset, _holdForAutoSpinText, _resultAnimationContainer,
              _resultAnimationText, _jackpotConfetti, _outOfSpinsAnimationContainer, _drumsGroup, _drums,
              _fullRotationsBase, _fullRotationsAdded, _spinTimeBase, _spinTimeAdded, _fadeTime, _fullyVisibleTime,
              _startScale, _endScale, _spinSound, _winSound)

public:
    // Paid and free spins each have a ready and an in-progress value, so the kind of spin isn't
    // lost while the drums turn. `OutOfSpins` stands apart and has no kind.
    enum class ScreenState {
        ReadyForPaidSpin = 0,
        PaidSpinInProgress = 1,
        ReadyForFreeSpin = 2,
        FreeSpinInProgress = 3,
        OutOfSpins = 4
    };
    ScreenState State() const { return _state; }

    void OnScreenFocusEnter() override;

protected:
    void OnCreate() override;
    void OnStart() override;
    void OnDestroy() override;

private:
    using enum ScreenState;

    // `OutOfSpins` is neither paid nor free, so a false answer here doesn't mean that the spin is
    // free. Ask `IsFreeSpinState` for that.
    bool IsPaidSpinState() const { return _state == ReadyForPaidSpin || _state == PaidSpinInProgress; }
    bool IsFreeSpinState() const { return _state == ReadyForFreeSpin || _state == FreeSpinInProgress; }
    // Not the opposite of `CanSpinState`: in `OutOfSpins` both are false. A new state has to be
    // sorted into these four predicates by hand, as nothing checks that they cover it.
    bool IsAnimatingState() const { return _state == PaidSpinInProgress || _state == FreeSpinInProgress; }
    bool CanSpinState() const { return _state == ReadyForPaidSpin || _state == ReadyForFreeSpin; }

    // Being const, it only works out a state and can't store one; `_state` is changed by the
    // non-const methods.
    ScreenState FindReadyState() const;
    void SetState(ScreenState state);
    void ApplyState();
    void ShowSpinsLeft(int left);
    void ShowSpinCaption();
    void FollowNewDay();
    void CountDownToReset();

    void Spin();
    void HidePrizeAndShowPrice();
    void TurnDrums();
    std::vector<int> ChooseTargets() const;
    void EndSpin();
    void ShowResult(bool isSeen);
    void PopUpBanner(CanvasGroup& banner, double delay);
    void SendAwayBanner(CanvasGroup& banner, double delay);

    Ref<Button> _closeButton;
    Ref<Button> _infoButton;
    Ref<Label> _initialHeader;
    Ref<CanvasGroup> _previousWinHeader;
    Ref<Label> _previousWinValue;
    Ref<Object> _gemsSpawner;
    Ref<CanvasGroup> _stakeContainer;
    Ref<CanvasGroup> _stakeSelectionContainer;
    Ref<Object> _stakeLock;
    Ref<StakeSelector> _stakeSelector;
    Ref<Label> _spinsLeftValue;
    Ref<CanvasGroup> _spinButtonContainer;
    Ref<HoldableButton> _spinButton;
    GradientRef _spinButtonGradientPaid;
    GradientRef _spinButtonGradientFree;
    Ref<Object> _outOfSpinsBottomContainer;
    Ref<LocalizedTimer> _timeToSpinsReset;
    Ref<Object> _holdForAutoSpinText;
    Ref<CanvasGroup> _resultAnimationContainer;
    Ref<Label> _resultAnimationText;
    Ref<Particles> _jackpotConfetti;
    Ref<CanvasGroup> _outOfSpinsAnimationContainer;
    Ref<CanvasGroup> _drumsGroup;
    std::vector<Ref<DrumView>> _drums;
    int _fullRotationsBase = 5;
    int _fullRotationsAdded = 2;
    float _spinTimeBase = 5;
    float _spinTimeAdded = 1;
    float _fadeTime = 0.4f;
    float _fullyVisibleTime = 0.5f;
    float _startScale = 0.6f;
    float _endScale = 1.4f;
    ClipPtr _spinSound;
    ClipPtr _winSound;

    // From here on the fields aren't named in `COMPONENT`, so they start from the values written
    // here.
    Ref<SlotMachineManager> _manager;
    ScreenState _state = ReadyForPaidSpin;
    // Starts at -1, which is no valid index, so it mustn't be used for a lookup before a result
    // has been stored.
    int _currentSpinResultIndex = -1;
    int _won = 0;  ///< gems of a win that isn't shown yet
    int _winsInTheAir = 0;
    bool _resetStakeOnScreenFocus = false;
};

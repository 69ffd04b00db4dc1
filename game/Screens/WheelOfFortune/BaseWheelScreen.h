#pragma once

#include "game/Ads/AdvertisementResult.h"
#include "game/Currencies/RewardWithProbability.h"
#include "game/Screens/BaseScreen.h"
#include "game/Screens/WheelOfFortune/IWheelScreen.h"
#include "game/Screens/WheelOfFortune/WheelDisc.h"

class UITransitionCircle;

/// A screen with a wheel of fortune. The reward is drawn, paid and saved before the wheel begins to turn; the screen
/// only shows it. A subclass fills the petals, shows in `UpdateView` how the next spin is paid for, and passes the
/// rewards to `Turn`.
class BaseWheelScreen : public BaseScreen, public IWheelScreen {
    COMPONENT(BaseWheelScreen, BaseScreen, _backButton, _bar, _spinText, _disc, _petalsGroup, _particles, _overlay,
              _rotationTime, _rotationTimeRandomization, _buttonSound)

public:
    void OnScreenFocusEnter() override;

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDestroy() override;
    void Appear() override {}

    /// Called after every change of the state.
    virtual void UpdateView() = 0;
    /// Updates the elements that all wheels have.
    void ShowWheel(bool hasSpinsLeft, bool showsSpinText);
    void ShowPaidButton(Button& button, bool isShown);
    bool IsReadyToSpin() const { return _state == WheelOfFortuneState::ReadyToSpin; }
    bool IsTurning() const { return _state == WheelOfFortuneState::Spin; }

    /// Shows a rewarded video, then calls `spin` unless the player has cancelled it. Without a video it calls `spin` at
    /// once. `onWatched` is called first when the video was watched, even if the screen is closed by then.
    void WatchFilm(std::string_view placement, std::function<void()> onWatched, std::function<void()> spin);
    /// Turns the wheel once for each reward and shows it. Does nothing without rewards.
    void Turn(std::vector<RewardWithIndex> rewards, bool isPaid);

    const Ref<WheelDisc>& Disc() const { return _disc; }

private:
    /// `Reward`: the reward popup is open. `Flight`: the reward flies into its counter.
    enum class WheelOfFortuneState { ReadyToSpin, Film, Spin, Reward, Flight };

    void SetState(WheelOfFortuneState state);
    void OnFilmEnded(AdvertisementResult result, const std::function<void()>& spin);
    void TurnToNextReward();
    void ShowRewardPopup();
    void FlyReward();
    Reward RevealReward(bool updateCounter);

    Ref<Button> _backButton;
    Ref<Object> _bar;  ///< the title, the counter and the back button
    Ref<Object> _spinText;
    Ref<WheelDisc> _disc;
    Ref<CanvasGroup> _petalsGroup;
    Ref<Object> _particles;
    Ref<UITransitionCircle> _overlay;  ///< opens whenever the page comes into view
    double _rotationTime = 3;
    double _rotationTimeRandomization = 0.5;
    ClipPtr _buttonSound;

    WheelOfFortuneState _state = WheelOfFortuneState::ReadyToSpin;
    std::vector<RewardWithIndex> _currentRewards;  ///< still to be shown
    bool _hasPaid = false;                         ///< for the last turn
};

#pragma once

#include "game/Ads/AdvertisementResult.h"
#include "game/Currencies/RewardWithProbability.h"
#include "game/Screens/BaseScreen.h"
#include "game/Screens/WheelOfFortune/IWheelScreen.h"
#include "game/Screens/WheelOfFortune/WheelDisc.h"

/// A page with a wheel of fortune. What the wheel stops at is drawn, paid and saved before it begins to turn; the rest
/// is for the eyes. A subclass fills the petals, says in `UpdateView` how the next turn is paid for, and hands what was
/// won to `Turn`.
class BaseWheelScreen : public BaseScreen, public IWheelScreen {
    COMPONENT(BaseWheelScreen, BaseScreen, _backButton, _bar, _spinText, _disc, _petalsGroup, _particles, _rotationTime,
              _rotationTimeRandomization, _buttonSound)

public:
    Reminders AllowedReminders() const override { return Reminders::Show; }
    void OnScreenFocusEnter() override;

protected:
    void OnCreate() override;
    void OnDestroy() override;

    /// After every change.
    virtual void UpdateView() = 0;
    /// What all wheels show and hide.
    void ShowWheel(bool hasSpinsLeft);
    bool IsReadyToSpin() const { return _state == WheelOfFortuneState::ReadyToSpin; }

    /// Calls for a turn when the advert has ended; also at once, when there is none to show. `onWatched` comes before,
    /// also when the page has gone meanwhile.
    void WatchFilm(std::string_view placement, std::function<void()> onWatched, std::function<void()> spin);
    /// Turns once for each of them, and shows it. Nothing was won: nothing happens.
    void Turn(std::vector<RewardWithIndex> rewards, bool isPaid);

    const Ref<WheelDisc>& Disc() const { return _disc; }

private:
    enum class WheelOfFortuneState { ReadyToSpin, Film, Spin, Reward };

    void SetState(WheelOfFortuneState state);
    void OnFilmEnded(AdvertisementResult result, const std::function<void()>& spin);
    void TurnToNextReward();
    void ShowRewardPopup();
    void FlyReward();
    Reward RevealReward(bool updateCounter);

    Ref<Button> _backButton;
    Ref<Object> _bar;  ///< its title, the counter and the way back
    Ref<Object> _spinText;
    Ref<WheelDisc> _disc;
    Ref<CanvasGroup> _petalsGroup;
    Ref<Object> _particles;
    double _rotationTime = 3;
    double _rotationTimeRandomization = 0.5;
    ClipPtr _buttonSound;

    WheelOfFortuneState _state = WheelOfFortuneState::ReadyToSpin;
    std::vector<RewardWithIndex> _currentRewards;  ///< still to be shown
};

/*
 * Runs the wheel as a chain of states. Turn takes the rewards and hides them from the counters,
 * TurnToNextReward spins the disc, ShowRewardPopup presents the result, and the focus that returns
 * after the popup starts FlyReward, which goes on to the next reward. The chain ends in
 * ReadyToSpin when _currentRewards is empty. The front of that list is the reward in progress, and
 * RevealReward has to remove it once for each turn.
 */
#include "game/Screens/WheelOfFortune/BaseWheelScreen.h"

#include "engine/Ui/Arrival.h"
#include "game/Ads/AdManager.h"
#include "game/Currencies/CountersManager.h"
#include "game/Managers/Audio/AudioManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/Gifts/AnimatedRewardPopup.h"
#include "game/UIElements/Animations/ShakeAnimation.h"
#include "game/UIElements/Animations/UITransitionCircle.h"
#include "game/UIElements/SoundPlayer.h"
#include "game/Utils/Dice.h"

REGISTER_COMPONENT(BaseWheelScreen)

static constexpr float MusicWhileTurning = 0.5f;
static constexpr float SpentAlpha = 0.5f;

void BaseWheelScreen::OnCreate() {
    Super::OnCreate();
    _backButton->OnClick.Add(this, &BaseWheelScreen::CloseScreen);
}

void BaseWheelScreen::OnEnable() {
    Super::OnEnable();
    constexpr double seconds = 0.3;
    _overlay->FadeOut(seconds);
}

void BaseWheelScreen::OnDestroy() {
    // A screen closed in the middle of a turn would otherwise leave the counters too low by the
    // rewards not yet revealed.
    Game::CountersManager()->ResetModifiedDisplayValues(*this);
    Super::OnDestroy();
}

void BaseWheelScreen::OnScreenFocusEnter() {
    Super::OnScreenFocusEnter();
    // The popup is given no callback: focus in the Reward state is the sign that it has closed.
    _state == WheelOfFortuneState::Reward ? FlyReward() : UpdateView();
}

void BaseWheelScreen::SetState(WheelOfFortuneState state) {
    _state = state;
    UpdateView();
}

void BaseWheelScreen::ShowWheel(bool hasSpinsLeft, bool showsSpinText) {
    const bool isReady = IsReadyToSpin();
    _spinText->SetActive(showsSpinText);
    _bar->SetActive(isReady);
    _particles->SetActive(IsTurning());
    // The petals are dimmed only when the wheel is at rest without spins; during the last turn
    // they stay at full strength.
    _petalsGroup->SetAlpha(isReady && !hasSpinsLeft ? SpentAlpha : 1);
    _petalsGroup->SetCatchesTouches(isReady);
}

void BaseWheelScreen::ShowPaidButton(Button& button, bool isShown) {
    // Read before SetActive, because UpdateView runs often and only the change from hidden to
    // shown counts.
    const bool isNew = isShown && !button.GetObject().IsActive();
    button.GetObject().SetActive(isShown);
    // It comes where the free turn was. After a paid turn it's only back.
    if (isNew && !_hasPaid) Arrival::Begin(button.GetObject(), Arrival::SecondsToRead);
}

// The rewarded video --------------------------------------------------------------------------------------------------

void BaseWheelScreen::WatchFilm(std::string_view placement, std::function<void()> onWatched,
                                std::function<void()> spin) {
    AdManager& ads = *Game::AdManager();
    if (!ads.IsPlacementReadyAndAvailable(placement)) return spin();
    // IsReadyToSpin is false from here on, so no other spin can begin during the video.
    _state = WheelOfFortuneState::Film;
    const auto onEnded = [screen = Ref(this), onWatched = std::move(onWatched),
                          spin = std::move(spin)](AdvertisementResult result) {
        // Runs without the check of the screen, so onWatched mustn't use the screen itself.
        if (result == AdvertisementResult::Success) onWatched();
        if (screen) screen->OnFilmEnded(result, spin);
    };
    ads.ShowRewardedVideo(placement, onEnded, false);
}

/// The spin is also granted when the video fails, but not when the player has closed it early.
void BaseWheelScreen::OnFilmEnded(AdvertisementResult result, const std::function<void()>& spin) {
    _state = WheelOfFortuneState::ReadyToSpin;
    if (result != AdvertisementResult::Canceled) spin();
    // Needed when no turn has begun, after a cancelled video or without rewards.
    UpdateView();
}

// Spinning and showing the rewards ------------------------------------------------------------------------------------

void BaseWheelScreen::Turn(std::vector<RewardWithIndex> rewards, bool isPaid) {
    if (rewards.empty()) return;
    _currentRewards = std::move(rewards);
    _hasPaid = isPaid;
    // The rewards are already paid, but the counters don't show them before the wheel has stopped.
    for (const auto& [reward, index] : _currentRewards)
        Game::CountersManager()->ModifyDisplayValue(reward.currency, -reward.amount, *this, BoosterUnits::Minutes,
                                                    false);
    if (isPaid) Game::CountersManager()->AnimateSpend(CurrencyType::Gems);
    SoundPlayer::Play(_buttonSound);
    TurnToNextReward();
}

void BaseWheelScreen::TurnToNextReward() {
    if (_currentRewards.empty()) return SetState(WheelOfFortuneState::ReadyToSpin);
    // With a Fraction between 0 and 1, the defaults 3 and 0.5 give 2.5 to 3.5 seconds.
    const double seconds = _rotationTime + _rotationTimeRandomization * (2 * Dice::Fraction() - 1);
    if (Game::AudioManager())
        Game::AudioManager()->SetBackgroundMusicQuieter(seconds + WheelDisc::DrawBackSeconds, MusicWhileTurning, true);
    SetState(WheelOfFortuneState::Spin);
    _disc->Get<ShakeAnimation>()->ShakeRotation(seconds, WheelDisc::DrawBackSeconds);
    _disc->Turn(_currentRewards.front().index, seconds, [this] { ShowRewardPopup(); });
}

void BaseWheelScreen::ShowRewardPopup() {
    SetState(WheelOfFortuneState::Reward);
    const Reward reward = _currentRewards.front().reward;
    const bool isOnTop = Game::ScreenManager()->GetTopScreen() == this;
    // There is no popup for an amount of 0 or when another screen is on top. No focus change would
    // then carry the chain on, so the counter is updated at once and the next turn follows
    // directly.
    auto* popup = isOnTop && reward.amount > 0 ? Game::ScreenManager()->CreateScreen<AnimatedRewardPopup>() : nullptr;
    if (popup) return popup->Init(reward, Localize("wheel_win"));
    RevealReward(true);
    TurnToNextReward();
}

/// Called when the reward popup has closed.
void BaseWheelScreen::FlyReward() {
    const Reward reward = RevealReward(false);
    SetState(WheelOfFortuneState::Flight);
    const auto goOn = [screen = Ref(this)] {
        if (screen) screen->TurnToNextReward();
    };
    // If no trail starts, nothing else would call goOn and the screen would stay in Flight.
    if (!Game::CountersManager()->AnimateTrail(reward, goOn)) goOn();
}

Reward BaseWheelScreen::RevealReward(bool updateCounter) {
    // A copy, because the erase below destroys the element.
    const Reward reward = _currentRewards.front().reward;
    _currentRewards.erase(_currentRewards.begin());
    // Takes back what Turn has hidden: a reward of 100 was entered there as -100 and gets +100
    // here.
    Game::CountersManager()->ModifyDisplayValue(reward.currency, reward.amount, *this, BoosterUnits::Minutes,
                                                updateCounter);
    return reward;
}

/*
 * Runs one paid spin from the offer to the flying reward. A spin group fills the drum, the list of
 * prizes and the price; a tap hands that group to the manager and starts the purchase, and the
 * drum turns only when StartSpinAnimation is called with the reward already decided. The drum's
 * end event opens the popup, and the return of focus sends the reward flying and closes the page.
 * The group has to be set before the spin, since a new one is ignored afterwards.
 */
#include "game/Screens/MiniGames/LuckyChanceScreen.h"

#include "engine/Ui/Fade.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Audio/AudioManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/MiniGames/LuckyChanceManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/Gifts/AnimatedRewardPopup.h"
#include "game/UIElements/SoundPlayer.h"

REGISTER_COMPONENT(LuckyChanceScreen)

static constexpr float MusicWhileTurning = 0.5f;
static constexpr double GrowSeconds = 1.5;
static constexpr double GreetSeconds = 0.75;
static constexpr double RestSeconds = 1.5;
static constexpr double FadeSeconds = 0.6;
static constexpr double PullSeconds = 0.3;

void LuckyChanceScreen::OnCreate() {
    Super::OnCreate();
    _backButton->OnClick.Add(this, &LuckyChanceScreen::CloseScreen);
    _spinButton->OnClick.Add(this, &LuckyChanceScreen::OnSpinButtonClicked);
    _drum->OnSpinEnded.Add(this, &LuckyChanceScreen::ShowReward);
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::BlockScreenChanges);
}

void LuckyChanceScreen::OnStart() {
    Super::OnStart();
    // A screen that was queued first has got no spin group.
    if (_spinGroup.sku.empty()) SetSpinGroup(Game::LuckyChanceManager()->GetActiveSpinGroup());
    StartAppearanceAnimation();
}

void LuckyChanceScreen::OnDestroy() {
    Game::CountersManager()->ResetModifiedDisplayValues(*this);
    Super::OnDestroy();
}

/// The average number of turns until the rarest prize comes.
static int CountTurnsToRarest(const std::vector<RewardWithProbability>& prizes) {
    // Chances are taken relative to their sum, so they needn't add up to 1: for 50, 30 and 20 the
    // result is 100 / 20 = 5.
    float sum = 0, least = 0;
    for (const RewardWithProbability& prize : prizes) {
        if (prize.probability <= 0) continue;
        sum += prize.probability;
        least = least > 0 ? std::min(least, prize.probability) : prize.probability;
    }
    // The cap keeps the result within what an int can hold; with no possible prize the answer is
    // 1.
    return least > 0 ? static_cast<int>(std::ceil(std::min(sum / least, 1e6F))) : 1;
}

void LuckyChanceScreen::SetSpinGroup(const SpinGroup& spinGroup) {
    if (_isSpinning) return;
    _spinGroup = spinGroup;
    std::vector<Reward> rewards;
    for (const RewardWithProbability& entry : spinGroup.spinRewards)
        rewards.push_back(entry.reward);
    _drum->SetRewards(rewards);
    _currenciesContainer->SetUp(rewards);
    _countText->SetText(Localize("lucky_chance_text", {{"num", std::to_string(rewards.size())},
                                                       {"turns", CountTurnsToRarest(spinGroup.spinRewards)}}));
    Store::ShowPrice(*_spinButton, spinGroup.sku, "lucky_chance_spin");
}

void LuckyChanceScreen::SetBuyButtonEnabled(bool value) {
    _spinButton->GetObject().SetActive(value);
    _goodLuckText->SetActive(!value);
}

// The appearance ------------------------------------------------------------------------------------------------------

void LuckyChanceScreen::StartAppearanceAnimation() {
    Tweens::Turn(*_rays, 60, 4, true)->SetEase(Ease::Curve::Linear);
    _regularElements->SetAlpha(0);
    _regularElements->SetCatchesTouches(false);
    Object& greeting = _appearanceAnimationElements->GetObject();
    _appearanceAnimationElements->SetAlpha(0);
    greeting.Place().SetScale(0.5F);

    const Vec2 whole = _background->Place().SizeDelta();
    _background->Place().SetSizeDelta({});
    Tweens::Resize(*_background, whole, GrowSeconds)->SetEase(Ease::Curve::InQuad);
    Fade(*_appearanceAnimationElements, 1, GreetSeconds)->SetDelay(GrowSeconds / 2);
    Tweens::Scale(greeting, 1, GreetSeconds)->SetEase(Ease::Spring)->SetDelay(GrowSeconds / 2);
    Tweens::After(GrowSeconds + RestSeconds, [this] {
        Fade(*_appearanceAnimationElements, 0, FadeSeconds);
        Fade(*_regularElements, 1, FadeSeconds)->OnComplete([this] { EndAppearanceAnimation(); });
    })->BindTo(*this);
}

void LuckyChanceScreen::EndAppearanceAnimation() {
    _regularElements->SetCatchesTouches(true);
    _appearanceAnimationCompleted = true;
    // The flag is set first, so a callback that registers another gets that one called at once;
    // taking the function out makes it run just once.
    if (const auto callback = std::exchange(_appearanceAnimationCompletedCallback, {})) callback();
}

void LuckyChanceScreen::SetAppearanceAnimationCompletedCallback(std::function<void()> callback) {
    if (_appearanceAnimationCompleted) return callback();
    _appearanceAnimationCompletedCallback = std::move(callback);
}

// A spin --------------------------------------------------------------------------------------------------------------

void LuckyChanceScreen::OnSpinButtonClicked() {
    BankController& bank = *Game::BankController();
    const std::string sku = _spinGroup.sku;
    // A purchase of this product that is still pending ends the tap here, before the group is
    // recorded or an event sent.
    if (bank.TellIfPending([&sku](const PurchaseData& data) { return data.ProductID == sku; })) return;
    // Do this before the purchase, which may end at once.
    Game::LuckyChanceManager()->SetLastAttemptedPurchase(_spinGroup);
    SetBuyButtonEnabled(false);
    Game::AnalyticsController()->SendEvent(
        "slots_minigame_spin", {{"slot_number", Game::LuckyChanceManager()->GetSpinGroupNumberForAnalytics(sku)}});
    bank.PurchaseProduct(sku, PurchaseSourceInfo("lucky_chance"));
}

void LuckyChanceScreen::StartSpinAnimation(Reward reward) {
    // Nothing resets this flag, so a screen spins once and later calls do nothing.
    if (std::exchange(_isSpinning, true)) return;
    _reward = reward;
    _backButton->GetObject().SetActive(false);
    SetBuyButtonEnabled(false);
    Tweens::MoveY(*_knob, _knob->Place().Position().Y - _knobPath, PullSeconds)
        ->SetEase(Ease::Curve::InOutQuad)
        ->SetLoops(2, true);
    SoundPlayer::Play(_leverSound);
    // The music stays quiet through the turn and the win sound: with a 2-second clip that makes 9
    // seconds, without a clip 7.
    const double winSeconds = _winSound ? _winSound->Seconds() : 0;
    if (Game::AudioManager())
        Game::AudioManager()->SetBackgroundMusicQuieter(DrumSpinDuration + winSeconds, MusicWhileTurning, true);
    // SetSpinGroup filled the drum in this same order, so the position in the group is the
    // picture's index. Of equal rewards the first is taken, and an unknown one lands on picture 0.
    const auto won = std::ranges::find(_spinGroup.spinRewards, reward, &RewardWithProbability::reward);
    const int index = won == _spinGroup.spinRewards.end() ? 0 : static_cast<int>(won - _spinGroup.spinRewards.begin());
    _drum->Spin(index, FullDrumRotations, DrumSpinDuration);
}

void LuckyChanceScreen::ShowReward() {
    _goodLuckText->SetActive(false);
    SoundPlayer::Play(_winSound);
    _isRewardShown = true;
    auto* popup = Game::ScreenManager()->CreateScreen<AnimatedRewardPopup>();
    // Without a popup no focus will come back from it, so take the closing step directly; the flag
    // set above lets it through.
    if (!popup) return OnScreenFocusEnter();
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*popup, CounterInteractivity::Inherit);
    popup->Init(_reward, Localize("wheel_win"));
}

/// When the reward's popup has closed, the reward flies and the page closes.
void LuckyChanceScreen::OnScreenFocusEnter() {
    Super::OnScreenFocusEnter();
    if (!std::exchange(_isRewardShown, false)) return;
    Game::CountersManager()->ResetModifiedDisplayValues(*this, false);
    // The trail may outlast the screen, so the callback holds a Ref and checks it.
    const auto close = [screen = Ref(this)] {
        if (screen) screen->CloseScreen();
    };
    // When no trail starts, nothing would call back, so close here.
    if (!Game::CountersManager()->AnimateTrail(_reward, close)) close();
}

/*
 * Runs a slot machine whose result is known before the drums move. Spin gets the result from the
 * manager, hides the win from the gem counter, switches to a spinning state and turns the drums.
 * The last drum's end event calls EndSpin, which reveals the win, finds the next ready state and
 * spins again while the button is held. ApplyState derives the look of the controls from the
 * state. The result index runs through it all: below 0 is a loss, 0 a free spin, and from 1 on a
 * reward, one past its place in the config.
 */
#include "game/Screens/MiniGames/SlotMachineScreen.h"

#include "engine/Scene/Style.h"
#include "engine/Ui/Fade.h"
#include "engine/Ui/Particles.h"
#include "engine/Ui/Plate.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrencyCounterManager.h"
#include "game/Game.h"
#include "game/Helpers/AdditionalMath.h"
#include "game/Managers/Audio/AudioManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/MiniGames/SlotMachineManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/MiniGames/SlotMachineRewardsInfoPopup.h"
#include "game/PopUps/Store/MinistorePopup.h"
#include "game/UIElements/SoundPlayer.h"
#include "game/Utils/Dice.h"

REGISTER_COMPONENT(SlotMachineScreen)

static constexpr float MusicWhileTurning = 0.5f;
static constexpr float SpentAlpha = 0.2f;
static constexpr float LockedAlpha = 0.3f;
static constexpr float BusyAlpha = 0.5f;

void SlotMachineScreen::OnCreate() {
    Super::OnCreate();
    _manager = Game::SlotMachineManager().Get();
    _closeButton->OnClick.Add(this, &SlotMachineScreen::CloseScreen);
    _infoButton->OnClick.Add(this, [] { Game::ScreenManager()->CreateScreen<SlotMachineRewardsInfoPopup>(); });
    // Spins start on the press, not on the release, so that a button still held can lead EndSpin
    // into the next spin.
    _spinButton->OnStartedHolding.Add(this, &SlotMachineScreen::Spin);
    _drums.back()->OnSpinEnded.Add(this, &SlotMachineScreen::EndSpin);
    _manager->OnSpinsReset.Add(this, &SlotMachineScreen::FollowNewDay);
    Game::CountersManager()->GetCounterManager(CurrencyType::Gems).OnAddCurrencyAnimationCompleted.Add(this, [this] {
        // The clamp covers gem animations that this screen didn't start, which would take the
        // count below 0.
        _winsInTheAir = std::max(0, _winsInTheAir - 1);
        Game::CountersManager()->UpdateDisplayValue(CurrencyType::Gems, true);
    });
}

void SlotMachineScreen::OnStart() {
    Super::OnStart();
    // The last reward is taken as the highest, so the config has to list its largest multiplier at
    // the end.
    const int most = _manager->Config.rewards.empty() ? 0 : _manager->Config.rewards.back().multiplier;
    _initialHeader->SetText(Localize("luckyslots_first_header", {{"num", std::to_string(most)}}));
    _stakeSelector->ministorePurchaseSourceInfo.Type = SlotMachineManager::PurchaseSourceInfoType;
    _stakeSelector->OnValueChanged.Add(this, &SlotMachineScreen::ShowSpinCaption);
    const bool isFree = _manager->HasFreeSpin();
    _stakeSelector->SetStake(isFree ? _manager->GetFreeSpinStake() : _manager->GetInitialStake(), !isFree);
    CountDownToReset();
    SetState(FindReadyState());
}

void SlotMachineScreen::OnScreenFocusEnter() {
    Super::OnScreenFocusEnter();
    if (!std::exchange(_resetStakeOnScreenFocus, false)) return;
    const int gems = Game::Player()->Gems();
    // When focus returns with too few gems, the stake drops to what is left: a stake of 50 with 20
    // gems becomes 20. A free spin costs nothing and keeps its stake.
    if (gems < _stakeSelector->Stake && !_manager->HasFreeSpin()) _stakeSelector->SetStake(gems, false);
}

void SlotMachineScreen::OnDestroy() {
    Game::CountersManager()->ResetModifiedDisplayValues(*this);
    Super::OnDestroy();
}

// The screen's state --------------------------------------------------------------------------------------------------

SlotMachineScreen::ScreenState SlotMachineScreen::FindReadyState() const {
    if (!_manager->HasSpinsAvailable()) return OutOfSpins;
    return _manager->HasFreeSpin() ? ReadyForFreeSpin : ReadyForPaidSpin;
}

void SlotMachineScreen::SetState(ScreenState state) {
    _state = state;
    ApplyState();
}

void SlotMachineScreen::ApplyState() {
    const bool isOut = _state == OutOfSpins;
    const bool isTurning = IsAnimatingState();
    Game::CountersManager()->RequestInteractivityForAllCurrencies(
        *this, isTurning ? CounterInteractivity::BlockAll : CounterInteractivity::BlockCountersPanel);
    _closeButton->SetInteractable(!isTurning);

    // While the drums turn, the manager already knows the new win, so the headers keep their old
    // text rather than give it away.
    if (!isTurning) {
        const int before = _manager->GetPreviousWinGems();
        _initialHeader->GetObject().SetActive(before < 1);
        _previousWinHeader->GetObject().SetActive(before > 0);
        _previousWinValue->SetText(Localize("luckyslots_last_win", {{"gems", Amounts::WriteGems(before)}}));
        ShowSpinsLeft(_manager->GetTotalSpinsLeft());
    }
    _previousWinHeader->SetAlpha(isOut ? SpentAlpha : 1);
    _drumsGroup->SetAlpha(isOut ? SpentAlpha : 1);

    _stakeContainer->SetCatchesTouches(CanSpinState());
    _stakeContainer->SetAlpha(isOut ? SpentAlpha : isTurning ? BusyAlpha : 1);
    _stakeLock->SetActive(IsFreeSpinState());
    _stakeSelectionContainer->SetCatchesTouches(_state == ReadyForPaidSpin);
    _stakeSelectionContainer->SetAlpha(IsFreeSpinState() ? LockedAlpha : 1);
    _stakeSelector->SetContainerFaded(!IsFreeSpinState());

    _spinButtonContainer->GetObject().SetActive(!isOut);
    _spinButtonContainer->SetAlpha(CanSpinState() ? 1 : BusyAlpha);
    auto& plate = *_spinButton->Get<Plate>();
    plate.SetGradient(IsPaidSpinState() ? _spinButtonGradientPaid : _spinButtonGradientFree);
    plate.SetShadowAlpha(IsPaidSpinState() ? 1 : 0);
    ShowSpinCaption();

    _outOfSpinsBottomContainer->SetActive(isOut);
    _holdForAutoSpinText->SetActive(IsPaidSpinState());
    if (isOut) {
        // The delay is the whole life of the result banner, fade in, rest and fade out, so the two
        // don't overlap: with 0.3 to fade and 1 to rest it is 1.6 seconds.
        PopUpBanner(*_outOfSpinsAnimationContainer, 2 * _fadeTime + _fullyVisibleTime);
    } else if (_outOfSpinsAnimationContainer->GetAlpha() > 0) {
        SendAwayBanner(*_outOfSpinsAnimationContainer, 0);
    }
}

void SlotMachineScreen::ShowSpinsLeft(int left) {
    const int all = _manager->Config.spinsPerDay;
    // The form with the daily number reads well only within that number: 12 left when 10 are given
    // per day is written as plain 12, and so is a count shown while a free spin waits.
    const bool showsFreeSpin = !IsAnimatingState() && _manager->HasFreeSpin();
    _spinsLeftValue->SetText(
        left > all || showsFreeSpin
            ? Localize("luckyslots_spins_num", {{"num", std::to_string(left)}})
            : Localize("luckyslots_spins_of", {{"num", std::to_string(left)}, {"all", std::to_string(all)}}));
}

void SlotMachineScreen::ShowSpinCaption() {
    _spinButton->SetText(Localize(IsPaidSpinState() ? "luckyslots_spin_gems_btn" : "luckyslots_free_spin_caps"));
    _spinButton->SetPrice(IsPaidSpinState() ? Amounts::Write(_stakeSelector->Stake) : "");
}

void SlotMachineScreen::FollowNewDay() {
    // A spin in progress isn't cut short by the new day; EndSpin looks for the ready state when
    // the drums stop.
    if (_state == OutOfSpins) SetState(FindReadyState());
    if (!IsAnimatingState()) ShowSpinsLeft(_manager->GetTotalSpinsLeft());
    CountDownToReset();
}

void SlotMachineScreen::CountDownToReset() {
    _timeToSpinsReset->Launch([manager = _manager] { return manager ? manager->GetResetTimer() : TimeSpan(); });
}

// A spin --------------------------------------------------------------------------------------------------------------

void SlotMachineScreen::Spin() {
    const int stake = _stakeSelector->Stake;
    // The same touch may have ended the input of a stake that has opened the mini store.
    if (Game::ScreenManager()->GetTopScreen() != this) return _spinButton->ForceRelease();
    if (!CanSpinState() || !_manager->CanSpin(stake)) return;
    // Ask before spinning, since using the free spin can change the answer, and the state set
    // below depends on it.
    const bool isFree = _manager->HasFreeSpin();
    const std::optional<int> result = isFree ? _manager->MakeFreeSpin() : _manager->MakePaidSpin(stake);
    if (!result) {
        _spinButton->ForceRelease();
        _resetStakeOnScreenFocus = true;
        return;
    }
    _currentSpinResultIndex = *result;
    HidePrizeAndShowPrice();
    SetState(isFree ? FreeSpinInProgress : PaidSpinInProgress);
    // Don't count a free spin that the drums haven't shown yet.
    ShowSpinsLeft(_manager->GetPaidSpinsLeft());
    TurnDrums();
}

/// The counter shows the price at once, but the win only after the drums have stopped, also when the gems of the last
/// spin are still flying.
void SlotMachineScreen::HidePrizeAndShowPrice() {
    CountersManager& counters = *Game::CountersManager();
    // Only a reward, index 1 and up, makes the previous win this spin's own; otherwise there is
    // nothing to hide.
    _won = _currentSpinResultIndex > 0 ? _manager->GetPreviousWinGems() : 0;
    // With 100 gems, a stake of 10 and a win of 50, the player already owns 140, and the counter
    // shows 90 until ShowResult lifts this.
    if (_won > 0) counters.ModifyDisplayValue(CurrencyType::Gems, -_won, *this, BoosterUnits::Minutes, false);
    // While earlier gems still fly, the update waits for their landing, where OnCreate's handler
    // makes it.
    if (_winsInTheAir == 0) counters.UpdateDisplayValue(CurrencyType::Gems, true);
}

void SlotMachineScreen::TurnDrums() {
    const std::vector<int> targets = ChooseTargets();
    float seconds = _spinTimeBase;
    for (std::size_t i = 0; i < _drums.size(); ++i) {
        const int number = static_cast<int>(i);
        // With a base of 2 and 0.5 added, three drums turn for 2, 2.5 and 3 seconds. The last
        // value outlives the loop and sets how long the music stays quiet.
        seconds = _spinTimeBase + _spinTimeAdded * static_cast<float>(number);
        _drums[i]->Spin(targets[i], _fullRotationsBase + _fullRotationsAdded * number, seconds);
    }
    SoundPlayer::Play(_spinSound);
    if (Game::AudioManager()) Game::AudioManager()->SetBackgroundMusicQuieter(seconds, MusicWhileTurning, true);
}

/// After a loss the first and the last picture always differ.
std::vector<int> SlotMachineScreen::ChooseTargets() const {
    // Any result but a loss is the same picture on all drums, and its number is the result index
    // itself; picture 0 is the free spin.
    if (_currentSpinResultIndex >= 0) return std::vector(_drums.size(), _currentSpinResultIndex);
    std::vector<int> pictures(_drums.size());
    for (int& picture : pictures)
        picture = Dice::Below(SlotMachineConfig::RewardTypes + 1);
    if (pictures.back() == pictures.front())
        pictures.back() = AdditionalMath::Cycle(pictures.back() - 1, static_cast<int>(_drums.size()));
    return pictures;
}

void SlotMachineScreen::EndSpin() {
    ShowResult(Game::ScreenManager()->GetTopScreen() == this);
    SetState(FindReadyState());
    if (_state == ReadyForPaidSpin && Game::Player()->Gems() == 0) {
        // The hold ends here, so it doesn't carry on under the store, and the flag lets the stake
        // be fitted to the gems after it closes.
        _spinButton->ForceRelease();
        _resetStakeOnScreenFocus = true;
        return MinistorePopup::Open(CurrencyType::Gems, _stakeSelector->Stake,
                                    _stakeSelector->ministorePurchaseSourceInfo);
    }
    if (_spinButton->IsHeld()) Spin();
}

void SlotMachineScreen::ShowResult(bool isSeen) {
    const int index = _currentSpinResultIndex;
    const int won = std::exchange(_won, 0);
    CountersManager& counters = *Game::CountersManager();
    counters.ResetModifiedDisplayValues(*this, !isSeen);
    if (!isSeen) return;
    if (won > 0) {
        // Count the win before its trail starts, so the landing finds it counted.
        ++_winsInTheAir;
        counters.AnimateTrail(CurrencyType::Gems, won, {}, BoosterUnits::Minutes, _gemsSpawner->Place().WorldPosition(),
                              false);
    }

    const bool isLoss = index < 0;
    // A lambda, because the index is valid only from 1 on: result 3 reads rewards[2], while 0 or a
    // loss would read outside the list.
    const auto multiplier = [&] {
        return std::to_string(_manager->Config.rewards[static_cast<std::size_t>(index - 1)].multiplier);
    };
    const bool isJackpot = index == static_cast<int>(SlotMachineConfig::RewardTypes);
    _resultAnimationText->SetText(isLoss       ? Localize("luckyslots_fail")
                                  : index == 0 ? Localize("luckyslots_free_spin")
                                  : isJackpot  ? fmt::format("{} ×{}", Localize("luckyslots_jackpot"), multiplier())
                                               : "×" + multiplier());
    _resultAnimationText->SetColor(Style::FindColor(isLoss ? "Plum" : "Pine"));
    PopUpBanner(*_resultAnimationContainer, 0);
    SendAwayBanner(*_resultAnimationContainer, _fadeTime + _fullyVisibleTime);
    if (isLoss) return;

    SoundPlayer::Play(_winSound);
    if (isJackpot) _jackpotConfetti->Play();
    constexpr float leap = 1.1f;
    constexpr double leapSeconds = 0.18, apart = 0.08;
    for (double delay = 0; const auto& drum : _drums) {
        Tweens::Scale(drum->GetObject(), leap, leapSeconds)
            ->SetEase(Ease::Curve::OutQuad)
            ->SetLoops(2, true)
            ->SetDelay(delay);
        delay += apart;
    }
}

void SlotMachineScreen::PopUpBanner(CanvasGroup& banner, double delay) {
    Object& object = banner.GetObject();
    // The fade belongs to the group and the scaling to its object, so stopping an earlier show
    // takes both calls.
    Tweens::KillOf(banner);
    Tweens::KillOf(object);
    banner.SetAlpha(0);
    object.Place().SetScale(_startScale);
    Fade(banner, 1, _fadeTime)->SetDelay(delay);
    Tweens::Scale(object, 1, _fadeTime)->SetEase({Ease::Curve::OutBack, 2})->SetDelay(delay)->SetTarget(object);
}

void SlotMachineScreen::SendAwayBanner(CanvasGroup& banner, double delay) {
    Object& object = banner.GetObject();
    // No delay means cut in at once. A delayed exit is queued behind a pop-up that still runs, as
    // in ShowResult, and must leave it alive.
    if (delay == 0) {
        Tweens::KillOf(banner);
        Tweens::KillOf(object);
    }
    Fade(banner, 0, _fadeTime)->SetEase(Ease::Curve::InQuad)->SetDelay(delay);
    Tweens::Scale(object, _endScale, _fadeTime)->SetEase(Ease::Curve::InQuad)->SetDelay(delay)->SetTarget(object);
}

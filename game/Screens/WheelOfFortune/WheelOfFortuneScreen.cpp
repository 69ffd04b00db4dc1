/*
 * Runs the daily wheel from filling its petals to paying out a spin. UpdateView derives the
 * visible button and texts from the manager, the benefits and the ads, and runs again when one of
 * the events it listens to fires or the countdown ends. TrySingleSpin decides how the spin is paid
 * for, Spin has TryTakeSpin book it, and only then does the wheel turn, so the animation shows a
 * result that is already settled. _isAdSpin carries the ad decision from UpdateView to
 * TrySingleSpin.
 */
#include "game/Screens/WheelOfFortune/WheelOfFortuneScreen.h"

#include "engine/Ui/Arrival.h"
#include "game/Ads/AdManager.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Managers/MiniGames/WheelOfFortuneManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Storage/Storage.h"
#include "game/Synchronization/SynchronizationWrapper.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(WheelOfFortuneScreen)

static constexpr const char* SourceName = "wheel_of_fortune";

void WheelOfFortuneScreen::OnCreate() {
    Super::OnCreate();
    _manager = Game::WheelOfFortuneManager().Get();
    // The three buttons share one handler, which works out the kind of spin from the current state
    // and not from the button that was tapped.
    for (const auto& button : {_spinFreeButton, _spinAdsButton, _spinPaidButton})
        button->OnClick.Add(this, &WheelOfFortuneScreen::TrySingleSpin);
    Game::BenefitsManager()->OnBenefitsChanged.Add(this, &WheelOfFortuneScreen::UpdateView);
    Game::TimeManager()->OnDayInRuntimeChanged.Add(this, &WheelOfFortuneScreen::UpdateView);
}

void WheelOfFortuneScreen::OnStart() {
    Super::OnStart();
    // A petal without a reward closes the screen, because TryTakeSpin pays out what the petals
    // hold.
    if (!FillSectors()) return CloseScreen();
    UpdateView();
}

bool WheelOfFortuneScreen::FillSectors() {
    for (int i = 0; const auto& petal : Disc()->Petals()) {
        const std::optional<Reward> reward = _manager->GetReward(i);
        if (!reward) {
            Tirvo::LogError(fmt::format("Incorrect {} element config in wheel reward", i), LogChannel);
            return false;
        }
        petal->Init(*reward);
        ++i;
    }
    return true;
}

// The view ------------------------------------------------------------------------------------------------------------

void WheelOfFortuneScreen::UpdateView() {
    const bool isReady = IsReadyToSpin();
    const bool isPossible = _manager->IsSpinAvailable();
    const bool isFree = isReady && isPossible && _manager->IsFreeSpinAvailable();
    const bool isPaid = isReady && isPossible && !isFree;
    const bool isVip = Game::BenefitsManager()->HasBenefits(SubscriptionBenefits::VipPass);
    // An ad is asked for only if one can be shown now. Without a ready ad, with the VIP pass or
    // after a watched film, the same spin is offered as plainly free.
    _isAdSpin = isFree && !isVip && !_manager->HasWatchedFilm &&
                Game::AdManager()->IsPlacementReadyAndAvailable(AdPlacements::WheelOfFortuneSpin);

    const auto show = [](const auto& part, bool isShown) { part->GetObject().SetActive(isShown); };
    show(_spinFreeButton, isFree && !_isAdSpin);
    show(_spinAdsButton, _isAdSpin);
    ShowPaidButton(*_spinPaidButton, isPaid);
    _spinPaidButton->SetPrice(Amounts::Write(_manager->GetSpinPrice()));

    _freeSpinText->SetActive(isFree && !_isAdSpin);
    _adsSpinText->SetActive(_isAdSpin);
    _paidSpinText->SetActive(isPaid);
    _outOfSpinsBlock->SetActive(isReady && !isPossible);
    _spinTimerBlock->SetActive(isReady && !isFree);
    // UpdateView runs often, so a countdown that is already running is left alone.
    if (isReady && !isFree && !_freeSpinTimer->IsLaunched()) CountDownToFreeSpin();
    ShowWheel(isPossible, IsTurning());
}

void WheelOfFortuneScreen::CountDownToFreeSpin() {
    // Fixed at launch: at 22:30 it is the coming midnight, 1 hour 30 minutes away. The remaining
    // time is clamped to zero, so a late tick can't make it negative.
    const Date midnight = Game::TimeManager()->Now().Midnight() + TimeSpan::Days(1);
    _freeSpinTimer->Launch([midnight] { return std::max(TimeSpan(), midnight - Game::TimeManager()->Now()); },
                           [this] { UpdateView(); });
}

// Spinning ------------------------------------------------------------------------------------------------------------

void WheelOfFortuneScreen::TrySingleSpin() {
    // A swipe gets here without any button, so the conditions behind the buttons have to be
    // checked again.
    if (!IsReadyToSpin() || !_manager->IsSpinAvailable()) return;
    if (!_manager->IsFreeSpinAvailable()) {
        // A swipe of the wheel pays, too, so it waits like the button.
        if (!Arrival::IsUnderWay(_spinPaidButton->GetObject())) Spin(SpinType::Gems);
        return;
    }
    // Asked anew, because the ad may be gone since the view was last updated. The player then
    // spins without a film.
    const bool isFilmReady = Game::AdManager()->IsPlacementReadyAndAvailable(AdPlacements::WheelOfFortuneSpin);
    if (!_isAdSpin || !isFilmReady) return Spin(SpinType::Free);
    // Captures the manager and not the screen, so that noting the watched film doesn't depend on
    // the screen.
    const auto onWatched = [manager = _manager] {
        if (manager) manager->HasWatchedFilm = true;
    };
    WatchFilm(AdPlacements::WheelOfFortuneSpin, onWatched, [this] {
        // The free spin may be gone by the time the film has ended, and Spin takes no price for
        // this type.
        if (_manager->IsFreeSpinAvailable()) Spin(SpinType::Ads);
    });
}

void WheelOfFortuneScreen::Spin(SpinType type) {
    // Indexed by the value of SpinType, so the order must match the enum.
    static constexpr const char* names[] = {"free", "ads", "gems"};
    std::vector<RewardWithIndex> won = TryTakeSpin(type);
    if (won.empty()) return;
    Game::Synchronization()->RequireSynchronization(true, {});
    Game::AnalyticsController()->SendEvent("wheel_of_fortune_spin",
                                           {{"wheel_of_fortuner_claim_type", names[static_cast<int>(type)]}});
    Turn(std::move(won), type == SpinType::Gems);
}

/// The price, the counter and the reward are saved together, so that a crash can't take the gems without a reward.
std::vector<RewardWithIndex> WheelOfFortuneScreen::TryTakeSpin(SpinType type) {
    std::vector<RewardWithIndex> won;
    // The return inside leaves only the lambda. If the gems can't be spent, the list stays empty,
    // nothing is counted or paid out, and Spin stops.
    Game::Storage()->SaveTogether([&] {
        if (type == SpinType::Gems &&
            !Game::Player()->TryPurchaseWithGems(_manager->GetSpinPrice(), GemsSpentReason::WheelOfFortuneSpin,
                                                 PurchaseSourceInfo(SourceName), this))
            return;
        const int petal = _manager->GetRewardIndex();
        // The reward comes from the petal itself, so the wheel stops at exactly what was paid out.
        // The index must lie within the petals.
        const Reward reward = Disc()->Petals()[static_cast<std::size_t>(petal)]->Reward();
        _manager->IncrementOneSpin();
        Game::CurrenciesManager()->AddCurrency(reward, SourceName);
        won.push_back({reward, petal});
    });
    return won;
}

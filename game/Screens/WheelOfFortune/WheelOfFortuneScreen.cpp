#include "game/Screens/WheelOfFortune/WheelOfFortuneScreen.h"

#include "engine/Ui/PriceGuard.h"
#include "game/Ads/AdManager.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Managers/Audio/AudioManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/MiniGames/WheelOfFortuneManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/AnimatedRewardPopup.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Storage/Storage.h"
#include "game/Synchronization/SynchronizationWrapper.h"
#include "game/UIElements/SoundPlayer.h"
#include "game/Utils/Dice.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(WheelOfFortuneScreen)

static constexpr const char* SourceName = "wheel_of_fortune";
static constexpr float MusicWhileTurning = 0.5f;
static constexpr float SpentAlpha = 0.5f;

void WheelOfFortuneScreen::OnCreate() {
    Super::OnCreate();
    _manager = Game::WheelOfFortuneManager().Get();
    _backButton->OnClick.Add(this, &WheelOfFortuneScreen::CloseScreen);
    for (const auto& button : {_spinFreeButton, _spinAdsButton, _spinPaidButton})
        button->OnClick.Add(this, &WheelOfFortuneScreen::TrySingleSpin);
    Game::BenefitsManager()->OnBenefitsChanged.Add(this, &WheelOfFortuneScreen::UpdateView);
    Game::TimeManager()->OnDayInRuntimeChanged.Add(this, &WheelOfFortuneScreen::UpdateView);
}

void WheelOfFortuneScreen::OnStart() {
    Super::OnStart();
    if (!FillSectors()) return CloseScreen();
    UpdateView();
}

void WheelOfFortuneScreen::OnScreenFocusEnter() {
    Super::OnScreenFocusEnter();
    _state == WheelOfFortuneState::Reward ? FlyReward() : UpdateView();
}

void WheelOfFortuneScreen::OnDestroy() {
    if (Game::CountersManager()) Game::CountersManager()->ResetModifiedDisplayValues(*this);
    Super::OnDestroy();
}

bool WheelOfFortuneScreen::FillSectors() {
    for (int i = 0; const auto& petal : _disc->Petals()) {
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

// What can be done now ------------------------------------------------------------------------------------------------

void WheelOfFortuneScreen::SetState(WheelOfFortuneState state) {
    _state = state;
    UpdateView();
}

void WheelOfFortuneScreen::UpdateView() {
    const bool isReady = _state == WheelOfFortuneState::ReadyToSpin;
    const bool isPossible = _manager->IsSpinAvailable();
    const bool isFree = isReady && isPossible && _manager->IsFreeSpinAvailable();
    const bool isPaid = isReady && isPossible && !isFree;
    const bool isVip = Game::BenefitsManager()->HasBenefits(SubscriptionBenefits::VipPass);
    _isAdSpin = isFree && !isVip && !_manager->HasWatchedFilm &&
                Game::AdManager()->IsPlacementReadyAndAvailable(AdPlacements::WheelOfFortuneSpin);

    const auto show = [](const auto& part, bool isShown) { part->GetObject().SetActive(isShown); };
    show(_spinFreeButton, isFree && !_isAdSpin);
    show(_spinAdsButton, _isAdSpin);
    show(_spinPaidButton, isPaid);
    _spinPaidButton->SetPrice(Amounts::Write(_manager->GetSpinPrice()));
    PriceGuard::SetPriced(_disc->GetObject(), isPaid);

    _freeSpinText->SetActive(isFree && !_isAdSpin);
    _adsSpinText->SetActive(_isAdSpin);
    _paidSpinText->SetActive(isPaid);
    _outOfSpinsBlock->SetActive(isReady && !isPossible);
    _spinTimerBlock->SetActive(isReady && !isFree);
    if (isReady && !isFree && !_freeSpinTimer->IsLaunched()) CountDownToFreeSpin();

    _spinText->SetActive(!isReady);
    _bar->SetActive(isReady);
    _particles->SetActive(_state == WheelOfFortuneState::Spin);
    _petalsGroup->SetAlpha(isReady && !isPossible ? SpentAlpha : 1);
    _petalsGroup->SetCatchesTouches(isReady);
}

void WheelOfFortuneScreen::CountDownToFreeSpin() {
    const Date midnight = Game::TimeManager()->Now().Midnight() + TimeSpan::Days(1);
    _freeSpinTimer->Launch([midnight] { return std::max(TimeSpan(), midnight - Game::TimeManager()->Now()); },
                           [this] { UpdateView(); });
}

// One turn ------------------------------------------------------------------------------------------------------------

void WheelOfFortuneScreen::TrySingleSpin() {
    if (_state != WheelOfFortuneState::ReadyToSpin || !_manager->IsSpinAvailable()) return;
    if (!_manager->IsFreeSpinAvailable()) return Spin(SpinType::Gems);
    AdManager& ads = *Game::AdManager();
    if (!_isAdSpin || !ads.IsPlacementReadyAndAvailable(AdPlacements::WheelOfFortuneSpin)) return Spin(SpinType::Free);
    const auto onEnded = [screen = Ref(this), manager = _manager](AdvertisementResult result) {
        if (manager && result == AdvertisementResult::Success) manager->HasWatchedFilm = true;
        if (screen) screen->OnFilmEnded(result);
    };
    ads.ShowRewardedVideo(AdPlacements::WheelOfFortuneSpin, onEnded, false);
}

/// Who was ready to watch has the turn, also when the film wasn't.
void WheelOfFortuneScreen::OnFilmEnded(AdvertisementResult result) {
    using enum AdvertisementResult;
    const bool isEarned = result == Success || result == Failure || result == NotAvailable;
    if (!isEarned || _state != WheelOfFortuneState::ReadyToSpin || !_manager->IsFreeSpinAvailable())
        return UpdateView();
    Spin(SpinType::Ads);
}

void WheelOfFortuneScreen::Spin(SpinType type) {
    static constexpr const char* names[] = {"free", "ads", "gems"};
    if (!TryTakeSpin(type)) return;
    Game::Synchronization()->RequireSynchronization(true, {});
    Game::AnalyticsController()->SendEvent("wheel_of_fortune_spin",
                                           {{"wheel_of_fortuner_claim_type", names[static_cast<int>(type)]}});
    if (type == SpinType::Gems) Game::CountersManager()->AnimateSpend(CurrencyType::Gems);

    const double seconds = _rotationTime + _rotationTimeRandomization * (2 * Dice::Fraction() - 1);
    SoundPlayer::Play(_buttonSound);
    if (Game::AudioManager()) Game::AudioManager()->SetBackgroundMusicQuieter(seconds, MusicWhileTurning, false);
    SetState(WheelOfFortuneState::Spin);
    _disc->Turn(_wonPetal, seconds, [this] { ShowRewardPopup(); });
}

/// The price, the count and the prize are one: whatever happens to the phone now, nobody has paid for nothing.
bool WheelOfFortuneScreen::TryTakeSpin(SpinType type) {
    bool isTaken = false;
    Game::Storage()->SaveTogether([&] {
        if (type == SpinType::Gems &&
            !Game::Player()->TryPurchaseWithGems(_manager->GetSpinPrice(), GemsSpentReason::WheelOfFortuneSpin,
                                                 PurchaseSourceInfo(SourceName), this))
            return;
        _wonPetal = _manager->GetRewardIndex();
        _reward = _disc->Petals()[static_cast<std::size_t>(_wonPetal)]->Reward();
        _manager->IncrementOneSpin();
        // The counters keep the secret until the wheel has told it.
        Game::CountersManager()->ModifyDisplayValue(_reward.currency, -_reward.amount, *this, BoosterUnits::Minutes,
                                                    false);
        Game::CurrenciesManager()->AddCurrency(_reward, SourceName);
        isTaken = true;
    });
    return isTaken;
}

void WheelOfFortuneScreen::ShowRewardPopup() {
    SetState(WheelOfFortuneState::Reward);
    const bool isOnTop = Game::ScreenManager()->GetTopScreen() == this;
    auto* popup = isOnTop && _reward.amount > 0 ? Game::ScreenManager()->CreateScreen<AnimatedRewardPopup>() : nullptr;
    if (!popup) {
        Game::CountersManager()->ResetModifiedDisplayValues(*this);
        return SetState(WheelOfFortuneState::ReadyToSpin);
    }
    popup->Init(_reward, Localize("wheel_win"));
}

/// Back from the popup.
void WheelOfFortuneScreen::FlyReward() {
    Game::CountersManager()->ResetModifiedDisplayValues(*this, false);
    SetState(WheelOfFortuneState::ReadyToSpin);
    Game::CountersManager()->AnimateTrail(_reward);
}

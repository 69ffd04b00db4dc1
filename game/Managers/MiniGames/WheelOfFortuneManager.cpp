/*
 * Draws wheel sectors and keeps one stored counter of the day's spins, which decides whether the
 * next spin is free, paid or no longer available. The checks for spins and for the deck's card
 * first clear counters left from an earlier day, so no timer is needed. The drawn index depends on
 * the counter as it stands before the spin; `IncrementOneSpin` then moves it and tells the
 * listeners. Taking the price and granting the reward happen outside this code.
 */
#include "game/Managers/MiniGames/WheelOfFortuneManager.h"

#include "game/Extensions/DateExtensions.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Screens/WheelOfFortune/WheelOfFortuneScreen.h"
#include "game/Storage/Storage.h"
#include "game/Utils/Dice.h"

struct WheelOfFortuneManager::WheelOfFortuneManagerData {
    int cardShownCounter = 0;
    Date resetCounterDate;
    int spinsCompletedToday = 0;

    RECORD(WheelOfFortuneManagerData, cardShownCounter, resetCounterDate, spinsCompletedToday)
    SAVE_ITEM("WheelOfFortuneManagerData")
};

Task<> WheelOfFortuneManager::Build(Game& game) {
    game.Build<WheelOfFortuneManager>(*Game::Storage(), *Game::TimeManager(), *Game::BenefitsManager(),
                                      *Game::GameBalance()->WheelOfFortuneConfig());
    co_return;
}

WheelOfFortuneManager::WheelOfFortuneManager(IStorage& storage, const ITimeManager& time, IBenefits& benefits,
                                             const WheelOfFortuneConfig& config)
    : _time(time), _benefits(benefits), _config(config), _data(storage.GetOrNew<WheelOfFortuneManagerData>()) {
    // Sets the limit for the start; without this call it stays 0, and no spin is free until the
    // benefits change.
    UpdateDailyLimit();
    benefits.OnBenefitsChanged.Add(this, &WheelOfFortuneManager::UpdateDailyLimit);
}

// Spins ---------------------------------------------------------------------------------------------------------------

void WheelOfFortuneManager::UpdateDailyLimit() {
    const bool isVip = _benefits.HasBenefits(SubscriptionBenefits::VipPass);
    _freeSpinsLimit = isVip ? _config.freeSpinSubscriptionDailyLimit : _config.freeSpinGeneralDailyLimit;
}

void WheelOfFortuneManager::ResetDailyCountersIfNeed() {
    if (!IsDayOver(_data->resetCounterDate, _time.Now())) return;
    // The new date keeps later calls on the same day from clearing the counters again.
    _data->resetCounterDate = GetDayDate(_time.Now());
    _data->cardShownCounter = 0;
    _data->spinsCompletedToday = 0;
}

bool WheelOfFortuneManager::IsFreeSpinAvailable() {
    ResetDailyCountersIfNeed();
    // Free and paid spins share the counter, so the free ones are simply the first of the day.
    // With limits of 1 and 2, a player who has spun once and then gets the VIP pass has one more
    // free spin.
    return _data->spinsCompletedToday < _freeSpinsLimit;
}

bool WheelOfFortuneManager::IsSpinAvailable() {
    ResetDailyCountersIfNeed();
    return _data->spinsCompletedToday < _config.spinDailyLimit;
}

std::optional<Reward> WheelOfFortuneManager::GetReward(int index) const {
    const auto place = static_cast<std::size_t>(index);
    // A negative index becomes a huge unsigned number, so this one test covers both ends.
    if (place >= _config.rewards.size()) return {};
    const WheelOfFortuneRewardConfig& sector = _config.rewards[place];
    return Reward(sector.type, sector.amount).ConvertIfNeeded(_config.swipesToGemsConversionRate);
}

int WheelOfFortuneManager::GetRewardIndex() {
    const auto chance = IsFreeSpinAvailable() ? &WheelOfFortuneRewardConfig::freeSpinDropChance
                                              : &WheelOfFortuneRewardConfig::paidSpinDropChance;
    constexpr int sectors = WheelOfFortuneConfig::SectorsOnTheWheel;
    float draw = Dice::Fraction();
    // Takes each share off the draw until the rest fits into one. With 0.5 and 0.3 as the first
    // shares, a draw of 0.6 leaves 0.1 after sector 0 and stops at sector 1. A share of 0 can't
    // match here.
    for (int i = 0; i < sectors; ++i) {
        const float share = _config.rewards[static_cast<std::size_t>(i)].*chance;
        if (draw > 0 && draw <= share) return i;
        draw -= share;
    }
    // Reached when the draw is above the sum of the shares, as 0.9 is with a sum of 0.8. Each
    // sector is then equally likely, even one with a share of 0.
    return Dice::Below(sectors);
}

void WheelOfFortuneManager::IncrementOneSpin() {
    ++_data->spinsCompletedToday;
    // An advert serves one spin, so the flag is cleared before the listeners hear of the spin.
    HasWatchedFilm = false;
    OnWheelOfFortuneUsed();
}

// The deck's card -----------------------------------------------------------------------------------------------------

bool WheelOfFortuneManager::NeedToAddSwipeableCard() {
    return IsEnabled() && IsNotDailyShownLimitAchieved() && IsSpinAvailable() && IsFirstShownTimerComplete();
}

bool WheelOfFortuneManager::IsNotDailyShownLimitAchieved() {
    ResetDailyCountersIfNeed();
    // The session's counter isn't cleared by a new day, so both limits hold on their own: with 2 a
    // session and 4 a day, a third card has to wait for another session.
    return _cardSessionShownCounter < _config.swipeableCardSessionShownLimit &&
           _data->cardShownCounter < _config.swipeableCardDailyShownLimit;
}

bool WheelOfFortuneManager::IsFirstShownTimerComplete() const {
    return Game::Player()->GetTimeSinceInstall() >= TimeSpan::Hours(_config.hoursBeforeFirstShown);
}

void WheelOfFortuneManager::SwipeableCardAdded() {
    ++_data->cardShownCounter;
    ++_cardSessionShownCounter;
}

bool WheelOfFortuneManager::OnSwipeRightAndKeepOrRemoveCard() {
    OpenScreen();
    return false;
}

void WheelOfFortuneManager::OpenScreen() {
    if (!IsEnabled()) return;
    Game::ScreenManager()->CloseScreenIfExists<WheelOfFortuneScreen>();
    Game::ScreenManager()->CreateScreen<WheelOfFortuneScreen>();
}

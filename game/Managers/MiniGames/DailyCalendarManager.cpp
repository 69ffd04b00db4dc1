/*
 * Decides which days of the calendar can be claimed, works out what they pay and records the
 * claims. Claims are kept as one bit mask per month, with a second set of masks for those made
 * with a pass. `ClaimReward` first computes the payment from the state before the claim, then
 * saves the mark and the rewards together, and only then opens the offer and reports the change.
 * Days are compared as whole dates, so the methods expect a `Date` at midnight. The deck's card
 * has its own limits per session and per day.
 */
#include "game/Managers/MiniGames/DailyCalendarManager.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Screens/MiniGames/DailyCalendarMonthlyPassScreen.h"
#include "game/Screens/MiniGames/DailyCalendarScreen.h"
#include "game/Storage/Storage.h"
#include "game/Synchronization/SynchronizationWrapper.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

static constexpr const char* SourceName = "calendar_daily_bonus";
static constexpr int DaysInAWeek = DailyCalendarConfig::DaysInAWeek;

struct DailyCalendarManager::DailyCalendarData {
    /// A bit for each day, the lowest for the first; the key is the month, like "3.2025".
    DayMasks completedDaysBitMasks;
    // Set only along with the completed bit, this records whether the pass was active at the
    // moment of the claim.
    DayMasks completedWithPassBitMasks;
    int swipeableCardsShownToday = 0;
    Date swipeableCardsShowDay;
    bool hasSeenStreakInfo = false;
    Date lastStreakDiscountOfferDay;  ///< the Sunday of the week that brought the offer

    RECORD(DailyCalendarData, completedDaysBitMasks, completedWithPassBitMasks, swipeableCardsShownToday,
           swipeableCardsShowDay, hasSeenStreakInfo, lastStreakDiscountOfferDay)
    SAVE_ITEM("DailyCalendarData")
};

Task<> DailyCalendarManager::Build(Game& game) {
    game.Build<DailyCalendarManager>(*Game::Storage(), *Game::TimeManager(),
                                     *Game::GameBalance()->DailyCalendarConfig());
    co_return;
}

DailyCalendarManager::DailyCalendarManager(Storage& storage, const ITimeManager& time,
                                           const DailyCalendarConfig& config)
    : _storage(storage), _time(time), _config(config), _data(storage.GetOrNew<DailyCalendarData>()) {}

// Days and weeks ------------------------------------------------------------------------------------------------------

Date DailyCalendarManager::Today() const {
    return _time.Now().Midnight();
}

// Turns a week that starts with Sunday as 0 into one that starts with Monday: Monday 1 becomes 0,
// and Sunday 0 becomes 6.
static int ToMondayFirstDayId(Date day) {
    return (day.DayOfWeek() + DaysInAWeek - 1) % DaysInAWeek;
}

Date DailyCalendarManager::GetMonday(Date day) {
    return day.Midnight() - TimeSpan::Days(ToMondayFirstDayId(day));
}

std::pair<Date, Date> DailyCalendarManager::GetDisplayDays() const {
    const Date today = Today();
    const Date first = today - TimeSpan::Days(today.Day() - 1);
    // Starting from the day before the first keeps yesterday on display, as it can still be
    // claimed. If the first is a Monday, the display begins a full week earlier.
    const Date yesterdayOfFirst = first - TimeSpan::Days(1);
    return {GetMonday(yesterdayOfFirst), GetSunday(first.AddMonths(1) - TimeSpan::Days(1))};
}

const DailyCalendarConfig::WeekRewards& DailyCalendarManager::WeekOf(Date day) const {
    // The minimum date was a Monday.
    const auto weeks = static_cast<std::size_t>(day.Ticks / TimeSpan::PerDay / DaysInAWeek);
    return _config.weeks[weeks % _config.weeks.size()];
}

// The state of a day --------------------------------------------------------------------------------------------------

static std::string GetMonthId(Date day) {
    return fmt::format("{}.{}", day.Month(), day.Year());
}

bool DailyCalendarManager::HasBitForDay(const DayMasks& masks, Date day) {
    // A month without an entry has no claims; `find` leaves the masks unchanged.
    const auto month = masks.find(GetMonthId(day));
    return month != masks.end() && month->second >> (day.Day() - 1) & 1;
}

void DailyCalendarManager::SetBitForDay(DayMasks& masks, Date day) {
    // A new month starts from an empty mask. Day 5 sets bit 4, a value of 16, and day 31 still
    // fits into 32 bits.
    masks[GetMonthId(day)] |= std::uint32_t{1} << (day.Day() - 1);
}

bool DailyCalendarManager::IsDayRewardClaimed(Date day) const {
    return HasBitForDay(_data->completedDaysBitMasks, day);
}

DailyCalendarManager::ClaimType DailyCalendarManager::GetClaimType(Date day) const {
    // Asked first, so that an old claimed day isn't reported as missed.
    if (IsDayRewardClaimed(day)) return ClaimType::Claimed;
    const Date today = Today();
    if (day > today) return ClaimType::NotAvailableYet;
    // Yesterday can still be claimed; the day before it can't.
    if (day < today - TimeSpan::Days(1)) return ClaimType::Missed;
    return HasActivePass() ? ClaimType::Free : ClaimType::Ads;
}

static bool IsWholeWeek(Date day, const std::function<bool(Date)>& isRight) {
    const Date monday = DailyCalendarManager::GetMonday(day);
    for (int i = 0; i < DaysInAWeek; ++i)
        if (!isRight(monday + TimeSpan::Days(i))) return false;
    return true;
}

bool DailyCalendarManager::CompletesWeek(Date day) const {
    // The day itself counts as claimed, so the answer is the same before and after its claim.
    return IsWholeWeek(day, [&](Date one) { return one == day || IsDayRewardClaimed(one); });
}

bool DailyCalendarManager::IsStreakAvailable(Date day) const {
    // Days to come don't break the streak. On a Wednesday an unclaimed Tuesday is still fine, but
    // an unclaimed Monday ends it.
    return IsWholeWeek(day, [this](Date one) { return GetClaimType(one) != ClaimType::Missed; });
}

bool DailyCalendarManager::HasActivePass() {
    return Game::BenefitsManager()->HasBenefits(SubscriptionBenefits::DailyCalendar);
}

bool DailyCalendarManager::HasPassForDay(Date day) const {
    // A claimed day keeps the pass state it was claimed with, so buying a pass later, or losing
    // it, doesn't change the rewards shown for it.
    return IsDayRewardClaimed(day) ? HasBitForDay(_data->completedWithPassBitMasks, day) : HasActivePass();
}

// Its rewards ---------------------------------------------------------------------------------------------------------

static void Add(std::vector<Reward>& rewards, Reward more) {
    const auto known = std::ranges::find(rewards, more.currency, &Reward::currency);
    if (known == rewards.end()) return rewards.push_back(more);
    known->amount = Amounts::Clamp(std::int64_t{known->amount} + more.amount);
}

static Reward Times(Reward reward, int factor) {
    return {reward.currency, Amounts::Clamp(std::int64_t{reward.amount} * factor)};
}

std::vector<Reward> DailyCalendarManager::GetRewards(Date day) const {
    const int factor = HasPassForDay(day) ? _config.calendarPassMultiplier : 1;
    std::vector<Reward> rewards;
    // Added after the conversion, so a reward that changes its currency joins an entry already in
    // that currency.
    for (const Reward& reward : WeekOf(day).days[static_cast<std::size_t>(ToMondayFirstDayId(day))].rewards)
        Add(rewards, Times(reward, factor).ConvertIfNeeded(_config.swipesToGemsConversionRate));
    return rewards;
}

int DailyCalendarManager::GetStreakMultiplier(Date day) const {
    return WeekOf(day).streakMultiplier;
}

const std::string& DailyCalendarManager::GetSubscriptionSku(bool discount) const {
    return discount ? _config.calendarPassDiscountSku : _config.calendarPassSku;
}

/// The day that completes its week, not only the Sunday, pays the bonus of the full week.
std::vector<Reward> DailyCalendarManager::GetPayment(Date day) const {
    std::vector<Reward> rewards = GetRewards(day);
    if (!CompletesWeek(day)) return rewards;
    // The reward of Sunday is in the sum once through its own claim, hence the minus one. With 10
    // on Sunday and a multiplier of 2, claiming Sunday last pays 10 + 10. If Saturday comes last,
    // it pays its own reward and the missing 10.
    for (const Reward& reward : GetRewards(GetSunday(day)))
        Add(rewards, Times(reward, GetStreakMultiplier(day) - 1));
    std::ranges::sort(rewards, {}, &Reward::currency);
    return rewards;
}

// The day must be one that `GetClaimType` offers; only a second claim is refused here. `withAds`
// affects just the analytics event.
std::vector<Reward> DailyCalendarManager::ClaimReward(Date day, bool withAds) {
    if (IsDayRewardClaimed(day)) {
        Tirvo::LogError(fmt::format("Reward is already claimed for {}", day.ToText()), LogChannel);
        return {};
    }
    // Payment and offer are settled before anything is marked: marking switches `HasPassForDay` to
    // the stored bit, and storing the Sunday would make `IsTimeForOffer` fail.
    const std::vector<Reward> rewards = GetPayment(day);
    const Date sunday = GetSunday(day);
    const bool bringsOffer = CompletesWeek(day) && IsTimeForOffer(sunday) && !HasActivePass();
    // Saved as one step, so a day can't be stored as claimed without its rewards, or the other way
    // round.
    _storage.SaveTogether([&] {
        SetDayRewardClaimed(day);
        if (bringsOffer) _data->lastStreakDiscountOfferDay = sunday;
        Game::CurrenciesManager()->AddRewards(rewards, SourceName);
    });
    if (bringsOffer) {
        OpenMonthlyPassScreen(true);
        Game::Synchronization()->RequireSynchronization(true, {});
    }
    Game::AnalyticsController()->SendEvent(
        "calendar_reward_claim", {{"day", day.Day()}, {"calendar_claim_type", std::string(withAds ? "ads" : "free")}});
    OnDayStateChanged(day);
    return rewards;
}

void DailyCalendarManager::SetDayRewardClaimed(Date day) {
    const bool hasPass = HasActivePass();
    SetBitForDay(_data->completedDaysBitMasks, day);
    if (hasPass) SetBitForDay(_data->completedWithPassBitMasks, day);
}

bool DailyCalendarManager::IsTimeForOffer(Date sunday) const {
    // Counted between Sundays, not between claims, so finishing a week a day late doesn't shift
    // the next offer. With a delay of 2, the following week is 7 days away and brings none; the
    // one after it reaches 14 and does.
    const TimeSpan since = sunday - _data->lastStreakDiscountOfferDay;
    return since >= TimeSpan::Days(_config.streakOfferDelayWeeks * DaysInAWeek);
}

bool DailyCalendarManager::HasSeenStreakInfo() const {
    return _data->hasSeenStreakInfo;
}

void DailyCalendarManager::SetHasSeenStreakInfo() {
    // Saves only on the first call, when the old value was still false.
    if (std::exchange(_data->hasSeenStreakInfo, true)) return;
    _storage.Save();
}

// The deck's card, and the pages --------------------------------------------------------------------------------------

bool DailyCalendarManager::NeedToAddSwipeableCard() {
    const Date today = Today();
    // The card is wanted as long as today's or yesterday's reward is still open.
    if (!IsEnabled() || Game::Player()->GetTimeSinceInstall() < TimeSpan::Hours(_config.hoursBeforeFirstShown) ||
        (IsDayRewardClaimed(today) && IsDayRewardClaimed(today - TimeSpan::Days(1))) ||
        _swipeableCardShownThisSession >= _config.maxSwipeableCardsPerSession)
        return false;
    // The daily count starts again on a new day. `SwipeableCardAdded` raises it without looking at
    // the date, so this check has to come first.
    if (_data->swipeableCardsShowDay != today) {
        _data->swipeableCardsShowDay = today;
        _data->swipeableCardsShownToday = 0;
    }
    return _data->swipeableCardsShownToday < _config.maxSwipeableCardsPerDay;
}

void DailyCalendarManager::SwipeableCardAdded() {
    // The session's count is a plain member and isn't in the saved data; the day's count is, so a
    // restart doesn't reset it.
    ++_swipeableCardShownThisSession;
    ++_data->swipeableCardsShownToday;
    _storage.Save();
}

bool DailyCalendarManager::OnSwipeRightAndKeepOrRemoveCard() {
    OpenScreen();
    return false;
}

void DailyCalendarManager::OpenScreen() {
    if (IsEnabled()) Game::ScreenManager()->CreateScreen<DailyCalendarScreen>();
}

void DailyCalendarManager::OpenMonthlyPassScreen(bool hasDiscount) {
    auto* screen = Game::ScreenManager()->CreateScreen<DailyCalendarMonthlyPassScreen>();
    // The screen may not have been created, in which case there is nothing to set the discount on.
    if (screen) screen->SetHasDiscount(hasDiscount);
}

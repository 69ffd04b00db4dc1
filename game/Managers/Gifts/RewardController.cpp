/*
 * Decides when the daily and night gifts can be claimed, and pays them. RefreshBonusesStatus
 * caches three readiness flags and raises an event for each change, while TryCollect repeats the
 * time check itself and refreshes the flags after paying. Absences take a separate path:
 * NoteAbsence measures one and keeps it in storage, TakeRetentionLevel turns it into a level once,
 * and ForgetAbsence clears the stored copy. The hours of the gifts follow the player's local
 * clock.
 */
#include "game/Managers/Gifts/RewardController.h"

#include "game/Ads/AdManager.h"
#include "game/Currencies/Amounts.h"
#include "game/Extensions/DateExtensions.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/Gifts/DailyBonusConfig.h"
#include "game/Managers/Gifts/RetentionBonusSettings.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/Managers/Reminders/SubscriptionReminderManager.h"
#include "game/Player/Player.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/SubscriptionsConfig.h"
#include "game/Storage/Storage.h"

#include <cmath>
#include <fmt/format.h>

/// The longest absence whose present wasn't claimed yet.
struct AbsenceData {
    std::int64_t UnpaidSeconds = 0;
    RECORD(AbsenceData, UnpaidSeconds)
    SAVE_ITEM("AbsenceData")
};

/// The player's local date, without a time zone, when a VIP's daily booster was last due.
struct VipBoosterData {
    Date Day;
    RECORD(VipBoosterData, Day)
    SAVE_ITEM("VipBoosterData")
};

// A hundred years of 365 days, or 3,153,600,000 seconds, which needs 64 bits. NoteAbsence limits
// the stored value to it before making a TimeSpan.
static constexpr std::int64_t LongestAbsence = 100LL * 365 * 24 * 3600;

static const DailyBonusConfig::Config* FindConfig(BonusType type) {
    const auto* bonuses = Game::GameBalance()->DailyBonus();
    return bonuses ? bonuses->GetCurrentConfig(type) : nullptr;
}

int RewardController::CountAvailableRewards() const {
    return _isDailyRewardReady + _isNightRewardReady + _isGemsAdVideoReady;
}

void RewardController::RefreshBonusesStatus() {
    // The flag gets its new value before the event is raised, so a listener that reads the getters
    // sees the new state. An unchanged flag raises nothing.
    const auto follow = [](bool& flag, bool isReady, const Event<>& onChange) {
        if (std::exchange(flag, isReady) != isReady) onChange();
    };
    follow(_isGemsAdVideoReady,
           Game::AdManager() && Game::AdManager()->IsPlacementReadyAndAvailable(AdPlacements::Store),
           OnGemsAdVideoStatusChange);
    follow(_isDailyRewardReady, IsRewardReadyCheck(BonusType::Daily), OnDailyRewardStatusChange);
    follow(_isNightRewardReady, IsRewardReadyCheck(BonusType::Night), OnNightRewardStatusChange);
}

bool RewardController::IsRewardReadyCheck(BonusType type) const {
    const auto hours = GetAllowedInterval(type);
    const int hour = _time.Now().Hour();
    // The end hour is excluded: with 12 to 18, the gift is ready at 17:59 but not at 18:00. Both
    // bounds apply to the same day, so an interval can't cross midnight.
    return hours && hour >= hours->startHour && hour < hours->endHour && !IsRewardCollectedToday(type);
}

bool RewardController::IsRewardCollectedToday(BonusType type) const {
    const Date last = type == BonusType::Daily ? Game::Player()->LastTimeDailyRewardCollected()
                                               : Game::Player()->LastTimeNightRewardCollected();
    return !IsDayOver(last, _time.Now());
}

std::optional<RewardController::Interval> RewardController::GetAllowedInterval(BonusType type) {
    const auto* config = FindConfig(type);
    if (!config) return {};
    return Interval{config->startHour, config->endHour};
}

std::optional<Date> RewardController::GetDailyBonusReadyTime(BonusType type) const {
    const auto hours = GetAllowedInterval(type);
    if (!hours) return {};
    const Date now = _time.Now();
    const Date today = now.Midnight() + TimeSpan::Hours(std::clamp(hours->startHour, 0, 24));
    // With a start hour of 12, this gives today at 12:00 when it is 10:00, and tomorrow at 12:00
    // from noon on, whether or not today's gift was collected.
    return today > now ? today : today + TimeSpan::Days(1);
}

int RewardController::GetBonusGems(BonusType type) {
    return GetBonusGems(type, IsVip());
}

int RewardController::GetBonusGems(BonusType type, bool isVip) {
    const auto* config = FindConfig(type);
    if (!config) return 0;
    // The coefficient counts as at least 1, so VIP never lowers a gift: 50 gems become 150 with a
    // coefficient of 3 and stay 50 with 0.
    const int factor = isVip ? std::max(1, Game::GameBalance()->SubscriptionsBonusConfig()->DailyBonusCoefficient) : 1;
    // The product is computed in 64 bits, so it can't overflow before it is clamped. A negative
    // amount in the configuration pays 0.
    return Amounts::Clamp(std::int64_t{std::max(0, config->DailyBonusGems)} * factor);
}

std::optional<int> RewardController::TryCollect(BonusType type) {
    if (!IsRewardReadyCheck(type)) return {};
    const int gems = GetBonusGems(type);
    Game::Player()->SetDailyBonusCollected(WithoutZone(_time.Now()), type);
    auto* counted = Game::ReminderManager() ? Game::ReminderManager()->SubscriptionReminderManager() : nullptr;
    if (counted) counted->IncrementCollectedReward({CurrencyType::Gems, gems});
    Game::Player()->AddGems(gems, fmt::format("daily_bonus_{}", NameOf(type)));
    // Drops the cached flag at once instead of at the next periodic update, so listeners learn
    // that the gift is gone.
    RefreshBonusesStatus();
    return gems;
}

bool RewardController::IsVip() {
    return Game::BenefitsManager() && Game::BenefitsManager()->HasBenefits(SubscriptionBenefits::VipPass);
}

std::optional<int> RewardController::TryGrantVipDailyBooster() {
    if (Game::Player()->StartLastDaySessionDate().Midnight() >= _time.Now().Midnight()) return {};
    Game::Player()->SetStartLastDaySessionDate(_time.UtcNow());
    Date& day = Game::Storage()->GetOrNew<VipBoosterData>()->Day;
    if (!IsDayOver(day, _time.Now())) return {};
    // The day is used up before VIP is checked, so a player who becomes a VIP later that day gets
    // the first booster on the next day.
    day = GetDayDate(_time.Now());
    const int hours = IsVip() ? Game::GameBalance()->SubscriptionsBonusConfig()->EverydayBoostHours : 0;
    if (hours <= 0) return {};
    Game::BoosterManager()->AddBoosterTime(hours, true, "subscription");
    return hours;
}

void RewardController::NoteAbsence() {
    // Old saves have no date here.
    const Date last = Game::Player()->LastActivityDate();
    _absence = last == Date() ? TimeSpan() : _time.Now() - last;

    std::int64_t& unpaid = Game::Storage()->GetOrNew<AbsenceData>()->UnpaidSeconds;
    // An unclaimed longer absence wins: after 10 unpaid days and a return one day later, it stays
    // 10 days. The lower bound of 0 also removes a negative absence, which a clock set back would
    // give.
    _absence = std::max(_absence, TimeSpan::Seconds(std::clamp<std::int64_t>(unpaid, 0, LongestAbsence)));
    const auto* settings = Game::GameBalance()->RetentionBonusSettings();
    // Rounded up to whole seconds, so that the stored value can't fall just below the level that
    // was reached. A shorter absence leaves the stored value alone.
    if (settings && settings->FindLevel(_absence)) unpaid = std::llround(std::ceil(_absence.TotalSeconds()));
}

void RewardController::ForgetAbsence() {
    Game::Storage()->GetOrNew<AbsenceData>()->UnpaidSeconds = 0;
}

const RetentionBonusData* RewardController::TakeRetentionLevel() {
    const auto* settings = Game::GameBalance()->RetentionBonusSettings();
    // Only the copy in memory is emptied here. The stored seconds remain until ForgetAbsence, so a
    // present that wasn't paid comes back at the next start.
    return settings ? settings->FindLevel(std::exchange(_absence, {})) : nullptr;
}

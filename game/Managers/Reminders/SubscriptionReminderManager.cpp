/*
 * Keeps a saved total of the gems from collected gifts, and queues the VIP reminder once enough
 * days have passed since the saved start date. Each gift enters through IncrementCollectedReward,
 * which alone runs the check, so time passing without a gift queues nothing. A change of VIP
 * status restarts both the date and the total.
 */
#include "game/Managers/Reminders/SubscriptionReminderManager.h"

#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Managers/Gifts/RewardController.h"
#include "game/Managers/ITimeManager.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/SubscriptionManager.h"
#include "game/Storage/IStorage.h"

struct SubscriptionReminderData {
    Date lastCheckDate;  ///< UTC; start of the counted days
    int reminderIntervalDays = 0;
    int collectedRewards = 0;
    // The status seen last, kept so that a repeated notification can be told from a real change.
    bool isVipStatusActive = false;

    RECORD(SubscriptionReminderData, lastCheckDate, reminderIntervalDays, collectedRewards, isVipStatusActive)
    SAVE_ITEM("SubscriptionReminderData")
};

static int CountGiftsOf(int days, bool isVip) {
    const std::int64_t daily = std::int64_t{RewardController::GetBonusGems(BonusType::Daily, isVip)} +
                               RewardController::GetBonusGems(BonusType::Night, isVip);
    // Computed in 64 bits before clamping to an int. With 5 daily and 3 nightly gems, 7 days give
    // 8 * 7 = 56; a negative number of days counts as 0.
    return Amounts::Clamp(daily * std::max(0, days));
}

SubscriptionReminderManager::SubscriptionReminderManager(const SubscriptionReminderConfig& config, IStorage& storage,
                                                         const ITimeManager& time, BenefitsManager& benefits)
    : _config(config),
      _time(time),
      _benefits(benefits),
      _data(storage.GetOrNew<SubscriptionReminderData>()),
      _vipRewardsMax(CountGiftsOf(config.remindIntervalDays, true)),
      _normalRewardsMax(CountGiftsOf(config.remindIntervalDays, false)) {
    // A date from a clock that was ahead would delay the reminder for long.
    if (_data->lastCheckDate == Date() || _data->lastCheckDate > _time.UtcNow()) _data->lastCheckDate = _time.UtcNow();
    benefits.OnBenefitsChanged.Add(this, &SubscriptionReminderManager::OnSubscriptionStatusUpdated);
}

int SubscriptionReminderManager::CollectedRewards() const {
    return _data->collectedRewards;
}

void SubscriptionReminderManager::ResetCollectedReward() {
    _data->collectedRewards = 0;
}

void SubscriptionReminderManager::IncrementCollectedReward(Reward reward) {
    // At a rate of 10, a gift of 3 boosters adds 30. Other currencies add nothing, but still run
    // the check below.
    const int rate = reward.currency == CurrencyType::Gems      ? 1
                     : reward.currency == CurrencyType::Booster ? _config.boosterToGemsConversionRate
                                                                : 0;
    _data->collectedRewards = Amounts::Clamp(_data->collectedRewards + std::int64_t{reward.amount} * rate);
    PushIfNeed();
}

void SubscriptionReminderManager::PushIfNeed() {
    const int days = (_time.UtcNow() - _data->lastCheckDate).DayPart();
    // With an interval of 7, day 6 is too early. When nothing has been collected the date stays,
    // so the first paying gift after that is enough.
    if (days < _config.remindIntervalDays || _data->collectedRewards <= 0) return;
    Game::ReminderManager()->AddVipSubscriptionReminder();
    // Starts the next interval. The total is kept here; ResetCollectedReward or a change of status
    // clears it.
    _data->lastCheckDate = _time.UtcNow();
}

void SubscriptionReminderManager::OnSubscriptionStatusUpdated() {
    const auto subscriptions = Game::SubscriptionManager();
    // Until the status is known, a missing benefit could look like a lost VIP and wipe the count.
    if (!subscriptions || !subscriptions->IsSubscriptionStatusInitialized()) return;
    const bool isVip = _benefits.HasBenefits(SubscriptionBenefits::VipPass);
    // Stores the new status and compares the old one, so an unchanged status leaves the counted
    // days alone.
    if (std::exchange(_data->isVipStatusActive, isVip) == isVip) return;
    _data->lastCheckDate = _time.UtcNow();
    _data->collectedRewards = 0;
}

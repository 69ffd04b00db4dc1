#pragma once

#include "engine/Core/Ref.h"
#include "game/Currencies/Reward.h"
#include "game/DataClasses/Reminders/RemindersConfig.h"

#include <memory>

class BenefitsManager;
class IStorage;
class ITimeManager;
struct SubscriptionReminderData;

/// Counts what the gifts of the day and of the night have brought in some days, and then has it compared with what VIP
/// pays for as long.
class SubscriptionReminderManager : public Referable {
public:
    SubscriptionReminderManager(const SubscriptionReminderConfig& config, IStorage& storage, const ITimeManager& time,
                                BenefitsManager& benefits);

    /// After a gift was collected, with what it has brought.
    void IncrementCollectedReward(Reward reward);
    int CollectedRewards() const;
    void ResetCollectedReward();

    /// In gems, of gifts that are all collected. 0 when there are none.
    int VipRewardsMax() const { return _vipRewardsMax; }
    int NormalRewardsMax() const { return _normalRewardsMax; }

private:
    void PushIfNeed();
    void OnSubscriptionStatusUpdated();

    const SubscriptionReminderConfig& _config;
    const ITimeManager& _time;
    const BenefitsManager& _benefits;
    std::shared_ptr<SubscriptionReminderData> _data;
    int _vipRewardsMax;
    int _normalRewardsMax;
};

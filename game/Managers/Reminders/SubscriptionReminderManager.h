#pragma once

#include "engine/Core/Ref.h"
#include "game/Currencies/Reward.h"
#include "game/DataClasses/Reminders/RemindersConfig.h"

#include <memory>

class BenefitsManager;
class IStorage;
class ITimeManager;
struct SubscriptionReminderData;

/// Counts the gems of the daily and nightly gifts over some days, and then queues a reminder that compares them with
/// what VIP pays.
class SubscriptionReminderManager : public Referable {
public:
    SubscriptionReminderManager(const SubscriptionReminderConfig& config, IStorage& storage, const ITimeManager& time,
                                BenefitsManager& benefits);

    /// Called with the reward of each collected gift.
    void IncrementCollectedReward(Reward reward);
    int CollectedRewards() const;
    void ResetCollectedReward();

    /// The gems of all gifts of these days. 0 when the gifts pay no gems.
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

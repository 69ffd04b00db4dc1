#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Task.h"
#include "game/Purchases/IBenefitsProvider.h"
#include "game/Purchases/SilverVipMembershipConfig.h"

class BaseScreen;
class BenefitsManager;
class ITimeManager;
class Player;
class Storage;
struct EventParameter;

/// Manages the silver VIP, which is bought with gems for some days and isn't renewed. It shows a reminder before the
/// end, unless the player has the gold VIP.
class SilverVipMembershipManager : public Referable, public IBenefitsProvider {
public:
    using PurchaseConfig = SilverVipMembershipConfig::PurchaseConfig;

    /// A membership that ran out while the game was closed ends here, before its benefit is registered.
    SilverVipMembershipManager(const SilverVipMembershipConfig& config, Storage& storage, const ITimeManager& time,
                               Player& player, BenefitsManager& benefitsManager);

    const SilverVipMembershipConfig& Config() const { return _config; }

    /// False when there are too few gems: then the mini store opens.
    bool TryActivating(const PurchaseConfig& purchaseConfig, const BaseScreen* sourceScreen);
    /// Starts or extends the membership without payment.
    void AddOrRefresh(float hours, bool isAllowedToShowReceivedPopup);

    bool IsProvidingBenefits(SubscriptionBenefits benefits) override;
    /// Never below zero.
    TimeSpan GetTimeLeft() const;
    Date EndDate() const;
    int GetTotalActiveDays() const;
    /// 0 when the membership started as a reward.
    int GetLastPurchasePrice() const;

    /// For the queue of greetings: the popup about the end of the membership, or null when none is due.
    BaseScreen* ShowReminderInStartupQueueIfNeeded();
    /// Asked when the popup had to wait: the player may have renewed the membership, or bought the gold VIP.
    bool IsEndPopupRelevant() const;

private:
    struct SilverVipMembershipData;

    /// Returns whether the membership was already running.
    bool Extend(TimeSpan time, const EventParameter& period);
    bool HasGold() const;
    bool IsRunningOut() const;
    bool TimeRunningOutReminderConditionReached() const;
    void OnSlowUpdate();
    void EndSubscriptionIfNeeded();
    /// The offer of a perpetual VIP comes first.
    Task<> TellOfEnd(bool hasOfferStarted);

    const SilverVipMembershipConfig& _config;
    Storage& _storage;
    const ITimeManager& _timeManager;
    Player& _player;
    BenefitsManager& _benefitsManager;
    std::shared_ptr<SilverVipMembershipData> _data;
    bool _showReminderInStartupQueue = false;
};

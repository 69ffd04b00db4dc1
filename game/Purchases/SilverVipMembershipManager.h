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

/// The VIP that is bought with gems for some days, and simply ends. It warns once before that, unless the player has
/// the gold one.
class SilverVipMembershipManager : public Referable, public IBenefitsProvider {
public:
    using PurchaseConfig = SilverVipMembershipConfig::PurchaseConfig;

    /// One that has run out while the game was closed ends here, before anybody hears of it.
    SilverVipMembershipManager(const SilverVipMembershipConfig& config, Storage& storage, const ITimeManager& time,
                               Player& player, BenefitsManager& benefitsManager);

    const SilverVipMembershipConfig& Config() const { return _config; }

    /// False when there are too few gems: then the mini store opens.
    bool TryActivating(const PurchaseConfig& purchaseConfig, const BaseScreen* sourceScreen);
    /// As a present.
    void AddOrRefresh(float hours, bool isAllowedToShowReceivedPopup);

    bool IsProvidingBenefits(SubscriptionBenefits benefits) override;
    /// Never below zero.
    TimeSpan GetTimeLeft() const;
    Date EndDate() const;
    int GetTotalActiveDays() const;
    /// 0 for one that was a present.
    int GetLastPurchasePrice() const;

    /// For the greetings of a session: the popup that tells of its end, or null when none is due.
    BaseScreen* ShowReminderInStartupQueueIfNeeded();

private:
    struct SilverVipMembershipData;

    /// Whether it ran already.
    bool Extend(TimeSpan time, const EventParameter& period);
    bool HasGold() const;
    bool TimeRunningOutReminderConditionReached() const;
    void OnSlowUpdate();
    void EndSubscriptionIfNeeded();
    Task<> TellOfOfferAndEnd();

    const SilverVipMembershipConfig& _config;
    Storage& _storage;
    const ITimeManager& _timeManager;
    Player& _player;
    BenefitsManager& _benefitsManager;
    std::shared_ptr<SilverVipMembershipData> _data;
    bool _showReminderInStartupQueue = false;
    bool _owesOffer = false;  ///< one that began with its end, when there was no time for news
};

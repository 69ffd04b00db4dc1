#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/Currencies/Reward.h"
#include "game/Managers/Offers/IGetUpdaterForShowcase.h"
#include "game/Managers/Offers/ITimerHandler.h"
#include "game/Purchases/IProductAvailabilityProvider.h"

#include <memory>

class Game;
class ITimeManager;
class SolvencyCohortManager;
class Storage;
struct ProlongedOfferConfig;
struct PurchaseData;

struct ProlongedRewardData {
    bool isClaimed = false;
    Date availableToClaimDate;  ///< a local midnight
    Reward reward;

    RECORD(ProlongedRewardData, isClaimed, availableToClaimDate, reward)
};

/// Sells a pack whose rewards come one per day. Rewards of days on which the player doesn't play stay available.
class ProlongedOfferManager : public Referable,
                              public IProductAvailabilityProvider,
                              public ITimerHandler,
                              public IGetUpdaterForShowcase {
public:
    static constexpr const char* LogChannel = "ProlongedOfferManager";

    ProlongedOfferManager(const ProlongedOfferConfig& config, Storage& storage, const ITimeManager& time,
                          SolvencyCohortManager& cohorts);
    static Task<> Build(Game& game);
    /// Called every second.
    void Update();

    /// Whether there is a pack for this player, or rewards of a bought one are left (also while the offer is off).
    bool IsActive() const;
    bool IsOfferBought() const;
    /// The bought pack while rewards of it are left, else the offered one.
    std::string ActualOfferSku() const;
    /// The rewards of the bought pack. Before a purchase, those of the offered pack as if it were bought today.
    std::vector<ProlongedRewardData> GetRewards() const;
    bool IsAnyRewardAvailableToClaim() const;
    /// Sent to the store with an order: the promised rewards. The configuration may change before the payment arrives.
    std::string GetPayload(const std::string& sku) const;
    /// Claims all rewards that are due.
    void ClaimReward();

    bool IsResponsible(const std::string& sku) const override;
    bool IsProductAvailableForPurchase(const std::string& sku) const override;
    /// The time until the next reward; while some can be claimed already, the time until the last one.
    TimeSpan GetTimer() const override;
    const char* StoreAndShowcaseItemName() const override;
    int GetUpdater() const override { return IsActive() && IsAnyRewardAvailableToClaim(); }
    std::vector<Event<>*> UpdateEvents() override { return {&OnRewardsClaimed, &OnAnyRewardBecameAvailable}; }

    Event<> OnAnyRewardBecameAvailable;
    Event<> OnRewardsClaimed;
    Event<const std::vector<Reward>&> OnRewardsReceived;

private:
    struct ProlongedOfferManagerData;

    void OnPurchaseSuccess(const PurchaseData& purchase);

    const ProlongedOfferConfig& _config;
    Storage& _storage;
    const ITimeManager& _time;
    SolvencyCohortManager& _cohorts;
    std::shared_ptr<ProlongedOfferManagerData> _data;
    bool _wasAvailable = false;  ///< as the listeners were last told
};

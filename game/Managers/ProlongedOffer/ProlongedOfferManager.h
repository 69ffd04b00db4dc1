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
    Date availableToClaimDate;  ///< a midnight by the player's clock
    Reward reward;

    RECORD(ProlongedRewardData, isClaimed, availableToClaimDate, reward)
};

/// A pack that is bought once and brings something every day. Days on which the player is away aren't lost.
class ProlongedOfferManager : public Referable,
                              public IProductAvailabilityProvider,
                              public ITimerHandler,
                              public IGetUpdaterForShowcase {
public:
    static constexpr const char* LogChannel = "ProlongedOfferManager";

    ProlongedOfferManager(const ProlongedOfferConfig& config, Storage& storage, const ITimeManager& time,
                          SolvencyCohortManager& cohorts);
    static Task<> Build(Game& game);
    /// Every second.
    void Update();

    /// Whether there is a pack for this player, or something is left of the last one.
    bool IsActive() const;
    bool IsOfferBought() const;
    /// What is bought, else what can be.
    std::string ActualOfferSku() const;
    /// Those that were bought; before that, as they would come from today on.
    std::vector<ProlongedRewardData> GetRewards() const;
    bool IsAnyRewardAvailableToClaim() const;
    /// Goes along with a purchase of this pack: the days as they were promised. By the time that it is paid, there may
    /// be others, or none.
    std::string GetPayload(const std::string& sku) const;
    /// Takes all that are due.
    void ClaimReward();

    bool IsResponsible(const std::string& sku) const override;
    bool IsProductAvailableForPurchase(const std::string& sku) const override;
    /// Until the next reward, or until the last one while some wait already.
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
    bool _wasAvailable = false;  ///< as it was last told
};

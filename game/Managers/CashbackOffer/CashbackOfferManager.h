#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/Managers/Offers/IGetUpdaterForShowcase.h"
#include "game/Managers/Offers/IOfferWithStoreItemProvider.h"
#include "game/Managers/Offers/ITimerHandler.h"

#include <optional>

class Game;
class IStorage;
class ITimeManager;
class SolvencyCohortManager;
struct CashbackOfferConfig;
struct PurchaseData;
struct SkuWithCashbackPeriod;

/// The gems that are paid back on one day.
struct DailyCashbackData {
    bool isClaimed = false;
    Date availabilityDate;  ///< a local midnight
    Reward reward;

    RECORD(DailyCashbackData, isClaimed, availabilityDate, reward)
};

/// The cashback offer: the gems of a pack are paid a second time, in daily parts. It is offered for an hour when the
/// player leaves the store after some time without a purchase. The daily parts go on after the offer has ended.
class CashbackOfferManager : public Referable,
                             public IOfferWithStoreItemProvider,
                             public ITimerHandler,
                             public IGetUpdaterForShowcase {
public:
    static constexpr const char* LogChannel = "CashbackOfferManager";

    CashbackOfferManager(const CashbackOfferConfig& config, IStorage& storage, const ITimeManager& time,
                         SolvencyCohortManager& cohorts);
    static Task<> Build(Game& game);
    void Init();
    void SlowUpdate();

    bool IsEventActualNow() const;
    /// The time until the offer ends; zero while there is no offer.
    TimeSpan GetCashbackOfferTimer() const;
    std::vector<StoreData> GetStoreItems() const override;
    bool IsOfferItemAvailable(const std::string& sku) const override;
    /// Whether a purchase of this product is being paid back.
    bool IsResponsible(const std::string& sku) const;
    /// Over how many days the gems of this product would be paid back.
    int GetCashbackDaysAmountBySku(const std::string& sku) const;
    /// Sent to the store with an order, so that the cashback is paid even if the payment arrives after the offer.
    static std::string GetPayload(int days);
    /// The daily parts for a purchase on the given day.
    static std::vector<DailyCashbackData> DivideByDays(int gems, int days, Date today);
    /// Completes when the popup has closed, or at once when it isn't shown.
    Task<> ShowGuaranteedCashbackPopupIfNeed();

    /// One entry per day, which sums up all purchases.
    std::vector<DailyCashbackData> GetDays() const;
    int GetCollectableReward() const;
    /// Empty when no daily part is left.
    std::optional<DailyCashbackData> GetNextReward() const;
    /// The sum of all future parts, with the date of the last one.
    std::optional<DailyCashbackData> GetRemainingReward() const;
    void CollectReward(std::string_view source);

    /// The time until the next daily part; without one, the time until the offer ends.
    TimeSpan GetTimer() const override;
    const char* StoreAndShowcaseItemName() const override;
    int GetUpdater() const override { return GetCollectableReward(); }
    std::vector<Event<>*> UpdateEvents() override { return {&OnAllActiveCashbackCollected}; }

    Event<> OnOfferEnded;
    Event<> OnAllActiveCashbackCollected;

private:
    struct PaidCashbackItem;
    struct CashbackOfferManagerData;

    bool IsPossible() const;
    std::vector<SkuWithCashbackPeriod> ActualOffersSku() const;
    void WaitForNextOffer();
    void OnPurchaseSuccess(const PurchaseData& purchase);

    const CashbackOfferConfig& _config;
    const ITimeManager& _time;
    SolvencyCohortManager& _cohorts;
    std::shared_ptr<CashbackOfferManagerData> _data;
    bool _isInitialized = false;
};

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

/// The gems of a pack that come back on one day.
struct DailyCashbackData {
    bool isClaimed = false;
    Date availabilityDate;  ///< a midnight by the player's clock
    Reward reward;

    RECORD(DailyCashbackData, isClaimed, availabilityDate, reward)
};

/// Brings the gems of a pack once more, some of them every day. After some time without a purchase it is offered for an
/// hour, when the player leaves the store. What was bought then is paid back whatever becomes of the offer.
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
    /// Until it ends; zero while it isn't offered.
    TimeSpan GetCashbackOfferTimer() const;
    std::vector<StoreData> GetStoreItems() const override;
    bool IsOfferItemAvailable(const std::string& sku) const override;
    /// Whether a purchase of it is being paid back.
    bool IsResponsible(const std::string& sku) const;
    /// In how many parts its gems would come back.
    int GetCashbackDaysAmountBySku(const std::string& sku) const;
    /// Goes along with what a tile has promised to bring back. It does so whenever it is paid.
    static std::string GetPayload(int days);
    /// As they come back when they are bought on that day.
    static std::vector<DailyCashbackData> DivideByDays(int gems, int days, Date today);
    /// Done when the popup has closed, or at once.
    Task<> ShowGuaranteedCashbackPopupIfNeed();

    /// All purchases together: one entry a day.
    std::vector<DailyCashbackData> GetDays() const;
    int GetCollectableReward() const;
    /// Nothing when no more gems are to come.
    std::optional<DailyCashbackData> GetNextReward() const;
    /// The sum of all that is to come, with the last day.
    std::optional<DailyCashbackData> GetRemainingReward() const;
    void CollectReward(std::string_view source);

    /// Until more gems come back, else until the offer ends.
    TimeSpan GetTimer() const override;
    const char* StoreAndShowcaseItemName() const override;
    int GetUpdater() const override { return GetCollectableReward() > 0; }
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

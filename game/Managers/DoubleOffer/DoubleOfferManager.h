#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/Managers/Offers/IOfferWithStoreItemProvider.h"
#include "game/Managers/Offers/ITimerHandler.h"

class Game;
class IStorage;
class ITimeManager;
struct DoubleOfferConfig;
struct PurchaseData;

/// The x2 offer: for two hours some packs bring their goods twice, each of them once. It begins when the player opens
/// the store after some time without a purchase.
class DoubleOfferManager : public Referable, public ITimerHandler, public IOfferWithStoreItemProvider {
public:
    static constexpr const char* LogChannel = "DoubleOfferManager";

    DoubleOfferManager(const DoubleOfferConfig& config, IStorage& storage, const ITimeManager& time);
    static Task<> Build(Game& game);
    void Init();

    bool IsEventActualNow() const;
    TimeSpan GetTimer() const override;
    std::vector<StoreData> GetStoreItems() const override { return FindStoreItems(_actualOffersSku); }
    bool IsOfferItemAvailable(const std::string& sku) const override;
    /// Sent to the store with an order, so that the pack is doubled even if the payment arrives after the offer.
    static std::string GetPayload();
    /// Called when the store opens. Begins the offer if its wait is over.
    void ShowPopupIfNeed();

    Event<> onDoubleOfferFinished;
    Event<> onDoubleOfferPaid;

private:
    enum class DoubleOfferState { WaitFirstPurchase = 0, WaitRegularPurchase = 1, OfferInProgress = 2 };
    DESCRIBE_NESTED_ENUM(DoubleOfferState, WaitFirstPurchase, WaitRegularPurchase, OfferInProgress)
    struct DoubleOfferManagerData;

    bool IsEnabled() const;
    bool IsOfferReadyToStart() const;
    Date GetFinishPeriodDate() const;
    void ActualizeOffers();
    /// The packs that can still be doubled.
    std::vector<StoreData> FindLeft() const;
    void StartPeriod(DoubleOfferState state, int minutes);
    void WaitForNextOffer();
    void EndIfNeed();
    void OnPurchaseSuccess(const PurchaseData& purchase);

    const DoubleOfferConfig& _config;
    const ITimeManager& _time;
    std::shared_ptr<DoubleOfferManagerData> _data;
    std::vector<std::string> _actualOffersSku;
};

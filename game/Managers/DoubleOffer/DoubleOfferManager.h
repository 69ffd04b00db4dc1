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

/// For two hours, each of a few packs brings its goods twice, once. After some time without a purchase, that begins
/// when the store is opened.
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
    /// Goes along with what a tile has promised to double. It is doubled whenever it is paid.
    static std::string GetPayload();
    /// When the store is opened: begins the offer if it is time.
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
    /// The packs that are still to be doubled.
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

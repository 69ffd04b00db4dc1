#pragma once

#include "engine/Core/Ref.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Purchases/IProductAvailabilityProvider.h"

#include <memory>

class BankController;
class IStorage;
class ITimeManager;
class StoreManager;
struct PurchaseData;

struct NoAdsOfferConfig : ConfigBase {
    int PopoupShownInterval = 72;  ///< hours
    RECORD_OF(NoAdsOfferConfig, ConfigBase, PopoupShownInterval)
};

/// Sells the end of adverts to those who see any: in the store, and now and then after one of them.
class NoAdsManager : public Referable, public IProductAvailabilityProvider {
public:
    static constexpr const char* Sku = "com.brakvold.halvoria.no_ads";

    NoAdsManager(const NoAdsOfferConfig& config, IStorage& storage, const ITimeManager& time);
    void Initialize(BankController& bank, StoreManager& store);

    bool IsResponsible(const std::string& sku) const override { return sku == Sku; }
    /// Any purchase ends the adverts, so there is nothing to sell to who has made one.
    bool IsProductAvailableForPurchase(const std::string& sku = Sku) const override;
    bool HasNoAdsBeenPaid() const;

    /// After an advert. True also when the screen on top keeps the popup back for now.
    bool TryShowNoAdsPopup();
    bool CanShowNoAdsPopup() const;
    const char* GetNoAdsPopupSource() const;
    void RegisterNoAdsPopupShown();

private:
    struct NoAdsPurchaseData;

    void OnPurchaseSuccess(const PurchaseData& purchase);

    const NoAdsOfferConfig& _noAdsOfferConfig;
    const ITimeManager& _time;
    std::shared_ptr<NoAdsPurchaseData> _noAdsPurchaseData;
};

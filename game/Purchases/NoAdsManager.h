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

/// Sells the product that removes interstitials, in the store and in a popup after an interstitial.
class NoAdsManager : public Referable, public IProductAvailabilityProvider {
public:
    static constexpr const char* Sku = "com.brakvold.halvoria.no_ads";

    NoAdsManager(const NoAdsOfferConfig& config, IStorage& storage, const ITimeManager& time);
    void Initialize(BankController& bank, StoreManager& store);

    bool IsResponsible(const std::string& sku) const override { return sku == Sku; }
    /// False after any purchase, because each purchase removes the interstitials.
    bool IsProductAvailableForPurchase(const std::string& sku = Sku) const override;
    bool HasNoAdsBeenPaid() const;

    /// Called after an interstitial. Also true when the popup is queued because of the screen on top.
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

/*
 * Declares the link between a one-time purchase and the VIP benefit, acting towards the bank as a
 * purchase handler and towards the benefits manager as a provider.
 */
#pragma once

#include "game/KVOD/Bank/INonConsumablePurchaseHandler.h"
#include "game/Purchases/IBenefitsProvider.h"

class BenefitsManager;
struct BankProduct;

/// Manages the gold VIP that is bought once and never ends.
class PerpetualSubscriptionManager : public Referable,
                                     public INonConsumablePurchaseHandler,
                                     public IPurchaseSuccessPopupHandler,
                                     public IBenefitsProvider {
public:
    static constexpr const char* SubscriptionSku = "com.brakvold.halvoria.vip_pass_unlimited";
    // Counts as the same subscription, though `GetProduct` and `IsProductEnabledInConfig` look up
    // only the one above.
    static constexpr const char* DiscountedSku = "com.brakvold.halvoria.vip_pass_unlimited_with_discount";

    // Just keeps the reference; the registration waits for `Initialize`, because the manager asks
    // for benefits immediately and there is no controller yet.
    explicit PerpetualSubscriptionManager(BenefitsManager& benefitsManager) : _benefitsManager(benefitsManager) {}

    bool HasSubscription() const;
    bool IsProductEnabledInConfig() const;
    /// Null when the store doesn't have the product.
    const BankProduct* GetProduct() const;
    bool IsProductAvailableForPurchase() const;

    void Initialize(NonConsumableController& controller) override;
    void PurchaseDataUpdated() override;
    bool IsResponsible(const std::string& sku) const override;
    void ShowSuccessPurchasePopup(std::function<void()> onDestroyAction) override;
    bool IsProvidingBenefits(SubscriptionBenefits benefits) override;

private:
    // Not owned, so the manager has to outlive this object.
    BenefitsManager& _benefitsManager;
    // Null until `Initialize`. `HasSubscription` and `GetProduct` use it without a check, so they
    // can't be called earlier.
    NonConsumableController* _nonConsumableController = nullptr;
};

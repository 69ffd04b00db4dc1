/*
 * Grants the gold VIP for as long as the bank's controller reports one of two products as
 * purchased. `Initialize` has to run first, as it supplies that controller and registers this
 * class with the benefits manager. From then on `PurchaseDataUpdated` passes purchases on as a
 * benefit event, and the manager answers it by calling `IsProvidingBenefits`.
 */
#include "game/Purchases/PerpetualSubscriptionManager.h"

#include "game/Extensions/StringExtensions.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/NonConsumableController.h"
#include "game/KVOD/Bank/ProductsConfig.h"
#include "game/Managers/GameBalance.h"
#include "game/Purchases/BenefitsManager.h"

void PerpetualSubscriptionManager::Initialize(NonConsumableController& controller) {
    // Must be set before the registration, which calls `IsProvidingBenefits` at once and so
    // already uses the controller.
    _nonConsumableController = &controller;
    _benefitsManager.RegisterBenefitsProvider(*this);
}

bool PerpetualSubscriptionManager::HasSubscription() const {
    // Either product is enough. The full-price one alone decides what is on sale, but owning the
    // discounted one also takes it off sale.
    return _nonConsumableController->IsPurchased(SubscriptionSku) ||
           _nonConsumableController->IsPurchased(DiscountedSku);
}

bool PerpetualSubscriptionManager::IsProductEnabledInConfig() const {
    const ProductsConfig* config = Game::GameBalance()->StoreNonConsumablesConfig();
    return config && config->GetProduct(SubscriptionSku);
}

const BankProduct* PerpetualSubscriptionManager::GetProduct() const {
    return _nonConsumableController->GetProduct(SubscriptionSku);
}

bool PerpetualSubscriptionManager::IsProductAvailableForPurchase() const {
    return IsProductEnabledInConfig() && !HasSubscription() && GetProduct();
}

void PerpetualSubscriptionManager::PurchaseDataUpdated() {
    // Can be raised again for a VIP that is already active; the benefits manager then finds no
    // change and stays silent.
    if (HasSubscription()) OnBenefitsChanged(SubscriptionBenefits::VipPass);
}

bool PerpetualSubscriptionManager::IsResponsible(const std::string& sku) const {
    return EqualsIgnoreCase(sku, SubscriptionSku) || EqualsIgnoreCase(sku, DiscountedSku);
}

void PerpetualSubscriptionManager::ShowSuccessPurchasePopup(std::function<void()> onDestroyAction) {
    Store::ShowSuccessfulSubscriptionPopup(SubscriptionBenefits::VipPass, std::move(onDestroyAction));
}

bool PerpetualSubscriptionManager::IsProvidingBenefits(SubscriptionBenefits benefits) {
    // The manager asks about the other benefits as well, and those get false.
    return benefits == SubscriptionBenefits::VipPass && HasSubscription();
}

/*
 * Records which non-consumable products the player owns and tells the feature behind a product
 * about its purchase. The list inside BankData is the only state for this: IsPurchased reads it,
 * and SavePurchase adds a sku to it at most once.
 */
#include "game/KVOD/Bank/NonConsumableController.h"

#include "game/KVOD/Bank/BankController.h"
#include "game/KVOD/Bank/BankData.h"
#include "game/KVOD/Bank/PlatformCode.h"
#include "game/Managers/ITimeManager.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>

// Keeps references and plain pointers and owns none of their targets, so the bank, its data, the
// time manager and the handlers must outlive this object.
NonConsumableController::NonConsumableController(const BankController& bank, BankData& bankData,
                                                 const ITimeManager& timeManager,
                                                 std::vector<INonConsumablePurchaseHandler*> purchaseHandlers)
    : _bank(bank), _bankData(bankData), _timeManager(timeManager), _purchaseHandlers(std::move(purchaseHandlers)) {}

bool NonConsumableController::IsPurchased(const std::string& sku) const {
    const auto& owned = _bankData.NonConsumablePurchaseData;
    return owned && std::ranges::count(owned->registeredPurchases, sku, &NonConsumablePurchaseInfo::sku) > 0;
}

INonConsumablePurchaseHandler* NonConsumableController::TryGetPurchaseHandler(const std::string& sku) const {
    // The first handler in the list that claims the sku gets it.
    for (INonConsumablePurchaseHandler* handler : _purchaseHandlers)
        if (handler->IsResponsible(sku)) return handler;
    return nullptr;
}

void NonConsumableController::SavePurchase(const std::string& sku) {
    if (IsPurchased(sku)) return;
    auto& owned = _bankData.NonConsumablePurchaseData;
    if (!owned) owned.emplace();
    // Added before the handler is called, so a handler that asks IsPurchased gets true.
    owned->registeredPurchases.push_back({sku, {{RunningPlatformCode(), _timeManager.Now()}}});
    if (auto* handler = TryGetPurchaseHandler(sku)) return handler->PurchaseDataUpdated();
    // Saved nevertheless, or each restore would deliver the product again.
    Tirvo::LogError("Can't find Non-consumable purchase handler, check yours logic!!!", LogChannel);
}

const BankProduct* NonConsumableController::GetProduct(const std::string& sku) const {
    return _bank.GetProduct(sku);
}

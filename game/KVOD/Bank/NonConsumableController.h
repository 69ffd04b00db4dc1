#pragma once

#include "game/KVOD/Bank/INonConsumablePurchaseHandler.h"

#include <vector>

class BankController;
class ITimeManager;
struct BankData;
struct BankProduct;

/// Keeps the list of the non-consumable products that the player owns.
class NonConsumableController {
public:
    static constexpr const char* LogChannel = "NonConsumableController";

    NonConsumableController(const BankController& bank, BankData& bankData, const ITimeManager& timeManager,
                            std::vector<INonConsumablePurchaseHandler*> purchaseHandlers);

    bool IsPurchased(const std::string& sku) const;
    /// Null when no handler owns the product.
    INonConsumablePurchaseHandler* TryGetPurchaseHandler(const std::string& sku) const;
    /// Does nothing for a product that is saved already. Calls the product's handler; without one there is a line in
    /// the log.
    void SavePurchase(const std::string& sku);
    const BankProduct* GetProduct(const std::string& sku) const;

private:
    const BankController& _bank;
    BankData& _bankData;
    const ITimeManager& _timeManager;
    std::vector<INonConsumablePurchaseHandler*> _purchaseHandlers;
};

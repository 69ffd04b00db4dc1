#pragma once

#include "game/KVOD/Bank/INonConsumablePurchaseHandler.h"

#include <vector>

class BankController;
class ITimeManager;
struct BankData;
struct BankProduct;

/// The register of what is bought once and owned for good.
class NonConsumableController {
public:
    NonConsumableController(const BankController& bank, BankData& bankData, const ITimeManager& timeManager,
                            std::vector<INonConsumablePurchaseHandler*> purchaseHandlers);

    bool IsPurchased(const std::string& sku) const;
    /// Null when nobody owns it.
    INonConsumablePurchaseHandler* TryGetPurchaseHandler(const std::string& sku) const;
    /// Once for each product; its handler hears of it.
    void SavePurchase(const std::string& sku);
    const BankProduct* GetProduct(const std::string& sku) const;

private:
    const BankController& _bank;
    BankData& _bankData;
    const ITimeManager& _timeManager;
    std::vector<INonConsumablePurchaseHandler*> _purchaseHandlers;
};

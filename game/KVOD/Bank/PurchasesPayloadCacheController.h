#pragma once

#include "game/KVOD/Bank/BankData.h"
#include "game/KVOD/Bank/PurchaseData.h"

/// Keeps the payload of a purchase that the store refused because the product was still owned, for the result that
/// delivers that product later.
class PurchasesPayloadCacheController {
public:
    explicit PurchasesPayloadCacheController(BankData& bankData) : _bankData(bankData) {}

    void AddPurchasePayloadToCache(const BankPurchaseResult& purchaseResult);
    /// The payload of the same transaction, else the oldest one.
    std::optional<PayloadCache> TryGetUnprocessedPayloadCache(const PurchaseData& purchaseData) const;
    void CleanUnprocessedCacheForSku(const std::string& sku);

private:
    ProductPayloadCache* Find(const std::string& sku) const;

    BankData& _bankData;
};

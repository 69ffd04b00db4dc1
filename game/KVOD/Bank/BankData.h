#pragma once

#include "engine/Core/Date.h"
#include "game/Storage/IStorage.h"

struct PayloadCache {
    std::string transactionId;
    std::string payload;

    RECORD(PayloadCache, transactionId, payload)
};

struct ProductPayloadCache {
    std::string sku;
    std::vector<PayloadCache> cacheList;

    RECORD(ProductPayloadCache, sku, cacheList)
};

struct NonConsumablePurchaseInfo {
    struct PurchaseInfo {
        int platform = 0;
        Date purchasedDate;

        RECORD(PurchaseInfo, platform, purchasedDate)
    };

    std::string sku;
    std::vector<PurchaseInfo> purchaseInfoList;

    RECORD(NonConsumablePurchaseInfo, sku, purchaseInfoList)
};

struct NonConsumablePurchaseData {
    std::vector<NonConsumablePurchaseInfo> registeredPurchases;

    RECORD(NonConsumablePurchaseData, registeredPurchases)
};

/// What the bank remembers.
struct BankData {
    std::vector<ProductPayloadCache> UnprocessedPurchasesPayloadCache;
    std::optional<::NonConsumablePurchaseData> NonConsumablePurchaseData;
    /// The latest ones that were paid out. The store hands a purchase over again when the game ended before it could
    /// say that it has it.
    std::vector<std::string> CompletedTransactions;

    RECORD(BankData, UnprocessedPurchasesPayloadCache, NonConsumablePurchaseData, CompletedTransactions)
    SAVE_ITEM("BankData")
};

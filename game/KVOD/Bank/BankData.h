#pragma once

#include "engine/Core/Date.h"
#include "game/Currencies/Reward.h"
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

struct CompletedPurchase {
    std::string transactionId;
    std::string sku;
    Date time;  ///< UTC; when it was bought
    std::string payload;
    std::vector<Reward> goods;  ///< a booster counts in hours

    RECORD(CompletedPurchase, transactionId, sku, time, payload, goods)
};

/// The saved data of the bank.
struct BankData {
    std::vector<ProductPayloadCache> UnprocessedPurchasesPayloadCache;
    std::optional<::NonConsumablePurchaseData> NonConsumablePurchaseData;
    /// The latest purchases that were delivered. The store brings a purchase again until it is finished there, and a
    /// save that replaces this one gets the same purchases.
    std::vector<CompletedPurchase> CompletedPurchases;

    RECORD(BankData, UnprocessedPurchasesPayloadCache, NonConsumablePurchaseData, CompletedPurchases)
    SAVE_ITEM("BankData")

    bool HasCompleted(const std::string& transactionId) const {
        return std::ranges::count(CompletedPurchases, transactionId, &CompletedPurchase::transactionId) > 0;
    }
};

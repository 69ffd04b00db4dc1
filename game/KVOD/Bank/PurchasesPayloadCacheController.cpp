/*
 * Stores payloads in the bank data, one entry for each sku with a list in order of arrival.
 * Reading a payload doesn't remove it; the list stays until CleanUnprocessedCacheForSku empties
 * it.
 */
#include "game/KVOD/Bank/PurchasesPayloadCacheController.h"

#include "services/Bank.h"

#include <algorithm>

void PurchasesPayloadCacheController::AddPurchasePayloadToCache(const BankPurchaseResult& purchaseResult) {
    if (purchaseResult.DeveloperPayload.empty() || !purchaseResult.Error) return;
    // Only this refusal means that the product may still be delivered later. Other errors leave
    // nothing to wait for.
    if (purchaseResult.Error->Code != KVODBank::ItemAlreadyOwned) return;
    ProductPayloadCache* entry = Find(purchaseResult.ProductIdentifier);
    if (!entry) {
        entry = &_bankData.UnprocessedPurchasesPayloadCache.emplace_back();
        entry->sku = purchaseResult.ProductIdentifier;
    }
    entry->cacheList.push_back({purchaseResult.TransactionIdentifier, purchaseResult.DeveloperPayload});
}

std::optional<PayloadCache> PurchasesPayloadCacheController::TryGetUnprocessedPayloadCache(
    const PurchaseData& purchaseData) const {
    const ProductPayloadCache* entry = Find(purchaseData.ProductID);
    if (!entry || entry->cacheList.empty()) return {};
    const auto same =
        std::ranges::find(entry->cacheList, purchaseData.Purchase.TransactionIdentifier, &PayloadCache::transactionId);
    // New payloads are added at the end, so the front is the oldest.
    return same != entry->cacheList.end() ? *same : entry->cacheList.front();
}

void PurchasesPayloadCacheController::CleanUnprocessedCacheForSku(const std::string& sku) {
    if (ProductPayloadCache* entry = Find(sku)) entry->cacheList.clear();
}

// The pointer leads into a vector of the bank data and holds only until an entry is added there.
ProductPayloadCache* PurchasesPayloadCacheController::Find(const std::string& sku) const {
    auto& entries = _bankData.UnprocessedPurchasesPayloadCache;
    const auto found = std::ranges::find(entries, sku, &ProductPayloadCache::sku);
    return found == entries.end() ? nullptr : &*found;
}

/*
 * The records and callbacks that carry the store's answers to the game: a request pairs each sku
 * with its type, and the answer arrives through a callback, not as a return value.
 */
#pragma once

#include "game/KVOD/Bank/BankPurchaseResult.h"

#include <vector>

struct BankProductsRequest {
    std::vector<std::pair<std::string, ProductType>> Products;
};

struct BankProductsResponse {
    std::vector<BankProduct> ValidProducts;
    std::vector<std::string> InvalidProductsIds;
    // Can be set together with valid products, which are then still usable.
    std::optional<BankError> Error;
};

/// Receives the answers of the phone's store.
struct IBankDelegate {
    virtual ~IBankDelegate() = default;
    virtual void OnReceiveCancelledPurchase(const BankPurchaseResult& purchase) = 0;
    virtual void OnReceiveFailedPurchase(const BankPurchaseResult& purchase) = 0;
    virtual void OnReceivePendingPurchase(const BankPurchaseResult& purchase) = 0;
    virtual void OnReceiveProductsError(const BankProductsResponse& response) = 0;
    virtual void OnReceiveProductsResponse(const BankProductsResponse& response) = 0;
    virtual void OnReceiveSuccessfulPurchase(const BankPurchaseResult& purchase) = 0;
    // False also when no store was available.
    virtual void OnTransactionsRestoreCompleted(bool hasReachedStore) = 0;
};

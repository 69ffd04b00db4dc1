#pragma once

#include "engine/Core/Task.h"
#include "services/Authentication.h"
#include "services/Slot.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

struct KVODProductRequest {
    std::string Sku;
    int Kind = 0;  ///< 0 is used up by the purchase, 1 is owned for good, 2 is a subscription
};

struct KVODProduct {
    std::string Sku;
    int Kind = 0;
    std::string Price;
    std::int64_t PriceMicros = 0;
    std::string Currency;
    std::string Description;
};

struct KVODProductsResponse {
    std::vector<KVODProduct> ValidProducts;
    std::vector<std::string> InvalidProductsIds;
    std::optional<KVODError> RequestError;
};

struct KVODTransaction {
    std::string Identifier;
    std::string RawPurchaseData;  ///< the store's receipt, as JSON; must never be logged
};

struct KVODPurchaseResult {
    std::string ProductIdentifier;
    std::optional<KVODTransaction> Transaction;
    std::string DeveloperPayload;
    std::optional<KVODError> Error;
};

/// Receives the store's answers, on the main thread.
class KVODBankDelegate {
public:
    virtual ~KVODBankDelegate() = default;
    virtual void OnReceiveProductsResponse(const KVODProductsResponse& response) = 0;
    virtual void OnReceiveProductsError(const KVODProductsResponse& response) = 0;
    /// Called only for receipts that the studio has confirmed. Until the purchase is finished, each restore reports it
    /// again.
    virtual void OnReceiveSuccessfulPurchase(const KVODPurchaseResult& result) = 0;
    virtual void OnReceiveFailedPurchase(const KVODPurchaseResult& result) = 0;
    virtual void OnReceivePendingPurchase(const KVODPurchaseResult& result) = 0;
    virtual void OnReceiveCancelledPurchase(const KVODPurchaseResult& result) = 0;
    /// Without `isComplete` some owned products may be missing.
    virtual void OnTransactionsRestoreCompleted(bool isComplete) = 0;
};

/// The phone's store. The answer to each request goes to the delegate that is set then.
class KVODBank {
public:
    /// Errors of the store itself.
    static constexpr const char* StoreDomain = "com.google";
    static constexpr int ItemUnavailable = 4;
    static constexpr int ItemAlreadyOwned = 7;
    static constexpr int NetworkError = 12;
    /// Errors of this module.
    static constexpr const char* Domain = "kvod.bank";
    static constexpr int ReceiptRefused = 5;
    static constexpr int OutcomeUnknown = 6;  ///< it may have been paid; a restore finds out

    virtual ~KVODBank() = default;
    /// Null when the game restarts.
    virtual void SetDelegate(KVODBankDelegate* delegate) = 0;
    virtual void RequestProducts(std::vector<KVODProductRequest> products) = 0;
    virtual void Purchase(const std::string& sku, const std::string& payload) = 0;
    /// The player has received the goods. The transaction is closed, and its product can be sold again.
    virtual void Finish(const std::string& transactionIdentifier) = 0;
    /// Reports everything that is owned, then the end of the restore.
    virtual void Restore() = 0;
    virtual Task<bool> IsAvailable() = 0;
    virtual void OpenSubscriptionManager() = 0;
};

namespace Services {

inline KVODBank& Bank() {
    return Get<KVODBank>();
}

}  // namespace Services

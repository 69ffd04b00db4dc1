#pragma once

#include "game/KVOD/Bank/IBankDelegate.h"
#include "services/Bank.h"

#include <map>

/// The only class that talks to the phone's store. It converts the store's records into the game's and keeps the loaded
/// products.
class KvodBankProxy : public Referable, private KVODBankDelegate {
public:
    explicit KvodBankProxy(IBankDelegate& bankDelegate);
    ~KvodBankProxy() override;

    void RequestProductsInfo(const BankProductsRequest& productsRequest);
    /// The goods travel with the order and come back with the success, also days later.
    void PurchaseProduct(const std::string& sku, std::vector<Reward> goods, const std::string& payload);
    /// The store doesn't bring this purchase again.
    void FinishPurchase(const std::string& transactionIdentifier);
    /// Also ends when there is no store.
    Task<> RestorePurchases();
    Task<bool> CheckBankAvailable();
    /// Null when the product isn't loaded.
    const BankProduct* GetProduct(const std::string& sku) const;
    void OpenSubscriptionManager();

private:
    void OnReceiveProductsResponse(const KVODProductsResponse& response) override;
    void OnReceiveProductsError(const KVODProductsResponse& response) override;
    void OnReceiveSuccessfulPurchase(const KVODPurchaseResult& result) override;
    void OnReceiveFailedPurchase(const KVODPurchaseResult& result) override;
    void OnReceivePendingPurchase(const KVODPurchaseResult& result) override;
    void OnReceiveCancelledPurchase(const KVODPurchaseResult& result) override;
    void OnTransactionsRestoreCompleted(bool isComplete) override;
    BankPurchaseResult CreatePurchaseResult(const KVODPurchaseResult& result) const;

    IBankDelegate& _bankDelegate;
    std::map<std::string, BankProduct> _products;
};

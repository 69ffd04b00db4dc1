/*
 * Declares free functions that report how products load and how an order ends; the caller passes
 * the source each time.
 */
#pragma once

#include <string>

struct PurchaseSourceInfo;

/// The analytics events of products and purchases.
namespace BankAnalytics {

void SendTryBankInit();
void SendBankInitOk();
void SendBankInitFail();
void SendBankInitFail(int errorCode, const std::string& desc);
void SendBankInitWarning(int validProductsCount, int invalidProductsCount);
void SendProductInitFail(const std::string& sku);

void SendTryPurchase(const std::string& sku, const PurchaseSourceInfo& sourceInfo);
// The caller must leave out repeats, such as a subscription that the player already has, because
// each call reports a sale.
void SendPurchaseSuccess(const std::string& sku, const PurchaseSourceInfo& sourceInfo, bool isSubscription);
void SendPurchaseError(const std::string& sku, const PurchaseSourceInfo& sourceInfo);
void SendPurchaseCancel(const std::string& sku, const PurchaseSourceInfo& sourceInfo);

}  // namespace BankAnalytics

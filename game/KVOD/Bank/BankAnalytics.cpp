/*
 * Turns the steps of loading products and of an order into named analytics events. The simple ones
 * go straight through one helper; those of an order pass through a second, which adds the source
 * and the product. A success can also send events with the price. Nothing is stored here, so a
 * repeated call reports again.
 */
#include "game/KVOD/Bank/BankAnalytics.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Analytics/AnalyticsForUA/AnalyticsForUA.h"
#include "game/Game.h"
#include "game/KVOD/Bank/ProductsConfig.h"
#include "game/Managers/FeaturesConfig.h"
#include "game/Managers/GameBalance.h"
#include "game/Purchases/PurchaseSourceInfo.h"

static void Send(const char* name, const AnalyticsController::Parameters& parameters = {}) {
    Game::AnalyticsController()->SendEvent(name, parameters);
}

static void SendPurchase(const char* name, const std::string& sku, const PurchaseSourceInfo& sourceInfo) {
    Send(name, {{"source", sourceInfo.Source}, {"sku", sku}});
}

void BankAnalytics::SendTryBankInit() {
    Services::Crashes().Log("BankController: try Bank init");
    Send("bank_init_try");
}

void BankAnalytics::SendBankInitOk() {
    Send("bank_init_ok");
}

void BankAnalytics::SendBankInitFail() {
    Send("bank_init_fail");
}

// Shares its event name with the overload above; only the parameters tell the two apart.
void BankAnalytics::SendBankInitFail(int errorCode, const std::string& desc) {
    Send("bank_init_fail", {{"error_code", errorCode}, {"description", desc}});
}

void BankAnalytics::SendBankInitWarning(int validProductsCount, int invalidProductsCount) {
    // The total is derived: 7 valid and 2 invalid products are sent as 9.
    Send("bank_init_warn", {{"valid_products_count", validProductsCount},
                            {"invalid_products_count", invalidProductsCount},
                            {"total_products_count", validProductsCount + invalidProductsCount}});
}

void BankAnalytics::SendProductInitFail(const std::string& sku) {
    Send("product_fail", {{"sku", sku}});
}

// `BankController` calls this before it checks the registration, so a refused order gives a try,
// then a failure.
void BankAnalytics::SendTryPurchase(const std::string& sku, const PurchaseSourceInfo& sourceInfo) {
    SendPurchase("purchase_try", sku, sourceInfo);
}

void BankAnalytics::SendPurchaseSuccess(const std::string& sku, const PurchaseSourceInfo& sourceInfo,
                                        bool isSubscription) {
    SendPurchase("purchase_ok", sku, sourceInfo);
    // The switch guards only the events with the price; the plain success has already gone out.
    if (!Game::GameBalance()->Features()->IsEnabled(Feature::PurchaseAnalyticsForUA)) return;
    // Taken from the configuration, not from the store's answer; the currency sent with it is
    // fixed.
    const double value = Game::GameBalance()->ProductsConfig()->GetProductPrice(sku);
    AnalyticsController& analytics = *Game::AnalyticsController();
    analytics.SendClearEvent(isSubscription ? "subscription_monetization" : "purchase_monetization",
                             {{"sku", sku}, {"currency", "USD"}, {"value", value}});
    // Subscriptions and other purchases both count here, with the same value in each event.
    for (const char* total : {"total_monetization", "total_monetization_5_cent"})
        AnalyticsForUA::SendTotalMonetizationEventVariant(total, AnalyticsForUA::MakeValueParam(value));
}

void BankAnalytics::SendPurchaseError(const std::string& sku, const PurchaseSourceInfo& sourceInfo) {
    SendPurchase("purchase_failed", sku, sourceInfo);
}

void BankAnalytics::SendPurchaseCancel(const std::string& sku, const PurchaseSourceInfo& sourceInfo) {
    SendPurchase("purchase_cancel", sku, sourceInfo);
}

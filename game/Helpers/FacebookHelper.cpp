/*
 * Reports a purchase's price, currency and sku to the social network service.
 */
#include "game/Helpers/FacebookHelper.h"

#include "game/KVOD/Bank/BankPurchaseResult.h"
#include "game/Utils/Tirvo.h"
#include "services/SocialNetwork.h"

void FacebookHelper::SendPurchaseAnalytics(const BankPurchaseResult& purchase) {
    // A purchase that is restored before the products are loaded has no price.
    if (!purchase.Product) return;
    // A standard exception from the report is logged and goes no further, so it can't interrupt
    // the caller.
    try {
        const BankProduct& product = *purchase.Product;
        // The price is held in millionths: 4,990,000 is sent as 4.99.
        Services::SocialNetwork().LogPurchase(product.PriceMicros / 1'000'000.f, product.Currency,
                                              {{"sku", product.Sku}});
    } catch (const std::exception& error) {
        Tirvo::LogError(std::string("Error while try to send facebook purchase ") + error.what(), LogChannel);
    }
}

/*
 * Declares the popup that sells the no-ads product, either directly through its offer or by way of
 * the store.
 */
#pragma once

#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Screens/PopupScreen.h"

class StorePurchaseItem;
struct PurchaseData;

/// Sells the product that removes adverts, after an interstitial.
class NoAdsOfferPopup : public PopupScreen {
    COMPONENT(NoAdsOfferPopup, PopupScreen, _storeButton, _noAdsOffer)

public:
    static constexpr const char* LogChannel = "NoAdsOfferPopup";
    static constexpr const char* OfferName = "no_ads_offer";

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    // Static, so that the click handler can call it without capturing the popup.
    static void Report(const char* eventName);
    void OnPurchaseSuccess(const PurchaseData& purchase);
    void GoToStore();

    Ref<Button> _storeButton;
    Ref<StorePurchaseItem> _noAdsOffer;
    // Goes to the offer and on to the store.
    PurchaseSourceInfo _purchaseInfo{"after_first_ad_view"};
};

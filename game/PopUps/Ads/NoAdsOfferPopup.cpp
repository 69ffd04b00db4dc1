/*
 * Offers the no-ads product in a popup and reports to analytics when the offer is shown, selected
 * and bought. The offer is set up at the start from the store's record. A successful purchase of
 * this product closes the popup, while the store button replaces it with the full store.
 */
#include "game/PopUps/Ads/NoAdsOfferPopup.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Purchases/NoAdsManager.h"
#include "game/Screens/Store/StoreScreen.h"
#include "game/Tabs/StoreTab/StoreAndShowcaseItemNames.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"
#include "game/Tabs/StoreTab/StorePurchaseItem.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(NoAdsOfferPopup)

void NoAdsOfferPopup::OnCreate() {
    Super::OnCreate();
    _storeButton->OnClick.Add(this, &NoAdsOfferPopup::GoToStore);
    _noAdsOffer->Get<StoreItem>()->OnClick.Add(this, [] { Report("offer_selected"); });
    OnClose.Add(this, [] { Game::NoAdsManager()->RegisterNoAdsPopupShown(); });
}

void NoAdsOfferPopup::OnStart() {
    Super::OnStart();
    const StoreData* record = Game::StoreConfig()->TryGetItem(StoreAndShowcaseItemNames::NoAds);
    _noAdsOffer->GetObject().SetActive(record != nullptr);
    // Without a record the popup stays open with the offer hidden. It then neither listens for
    // purchases nor reports that an offer was shown.
    if (!record) return Tirvo::LogError("We Shown NoAds popup when NoAds offer is not available", LogChannel);

    _noAdsOffer->Setup(*record, _purchaseInfo);
    _noAdsOffer->Get<StoreItem>()->SetStyle(StoreItemStyle::MiniStore);
    Game::BankController()->OnPurchaseSuccessReceived.Add(this, &NoAdsOfferPopup::OnPurchaseSuccess);
    Report("offer_shown");
}

void NoAdsOfferPopup::Report(const char* eventName) {
    Game::AnalyticsController()->SendEvent(
        eventName,
        {{"sku", NoAdsManager::Sku}, {"source", Game::NoAdsManager()->GetNoAdsPopupSource()}, {"offer", OfferName}});
}

void NoAdsOfferPopup::OnPurchaseSuccess(const PurchaseData& purchase) {
    // The bank's event names the product, and a purchase of another one leaves this popup open.
    if (purchase.ProductID != NoAdsManager::Sku) return;
    Report("offer_verification");
    CloseScreen();
}

void NoAdsOfferPopup::GoToStore() {
    // Copied first, because the popup and its fields may be gone after closing.
    const PurchaseSourceInfo info = _purchaseInfo;
    CloseImmediately();
    // The store may not be created; the source is then dropped.
    if (auto* store = Game::ScreenManager()->CreateScreen<StoreScreen>()) store->SetPurchaseSourceInfo(info);
}

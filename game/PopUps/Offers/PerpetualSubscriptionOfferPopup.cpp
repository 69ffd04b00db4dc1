/*
 * Sells the discounted VIP next to its usual price and counts down to the end of the offer.
 * Everything is set up once, when the popup starts: texts and prices are read from the offer
 * manager and the bank, and handlers are attached to the button, the toggle and the offer. The
 * handlers ask `Game` for the manager again instead of keeping the local reference.
 */
#include "game/PopUps/Offers/PerpetualSubscriptionOfferPopup.h"

#include "engine/Ui/Toggle.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/KVOD/Bank/BankProduct.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/PerpetualSubscriptionOffer/PerpetualSubscriptionOfferManager.h"
#include "game/Purchases/PerpetualSubscriptionManager.h"
#include "game/UIElements/Benefits/BenefitsWidget.h"
#include "game/UIElements/LocalizedTimer.h"
#include "game/UIElements/SoundPlayer.h"

REGISTER_COMPONENT(PerpetualSubscriptionOfferPopup)

void PerpetualSubscriptionOfferPopup::OnStart() {
    Super::OnStart();
    const std::string sku = PerpetualSubscriptionManager::DiscountedSku;
    auto& offer = *Game::PerpetualSubscriptionOfferManager();
    _benefitsWidget->ShowGold();
    _endsInTimer->Launch([] { return Game::PerpetualSubscriptionOfferManager()->GetTimer(); });
    _discountText->SetText(offer.GetDiscountText());
    Store::ShowPrice(*_buyButton, sku);
    // Comes after `ShowPrice`, so that the offer's own price has the last word on the button's
    // text. Without a product the button stays as `ShowPrice` left it.
    if (const BankProduct* product = offer.GetProduct())
        _buyButton->SetText(Localize("buy_btn") + " " + product->Price);
    // The bank may have no price text for the usual product; then a text without a price is shown.
    const auto usual = Game::BankController()->GetPriceText(PerpetualSubscriptionManager::SubscriptionSku);
    _usualPriceText->SetText(usual ? Localize("vip_offer_usual", {{"price", *usual}}) : Localize("vip_paid_once"));

    // The SKU is captured by value, because a click comes long after this method has returned.
    _buyButton->OnClick.Add(
        this, [sku] { Store::BuyGoldVip(sku, PurchaseSourceInfo(PerpetualSubscriptionOfferManager::Source)); });
    _dontRemindTodayToggle->OnChanged.Add(this, [this](bool isEnough) {
        _dontRemindTodayToggle->Get<SoundPlayer>()->PlaySound();
        Game::PerpetualSubscriptionOfferManager()->SetDontRemindToday(isEnough);
    });
    offer.OnOfferActiveChanged.Add(this, [this] {
        if (!Game::PerpetualSubscriptionOfferManager()->IsActive()) CloseImmediately();
    });
    Game::AnalyticsController()->SendEvent("offer_shown", {{"offer", "vip_discount_low_payers"}, {"sku", sku}});
}

void PerpetualSubscriptionOfferPopup::DisableDontRemindToggle() {
    _dontRemindTodayToggle->GetObject().SetActive(false);
}

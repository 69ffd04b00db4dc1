/*
 * Sells one pack and closes once that pack is bought or its purchase is pending. OnCreate hooks up
 * the card and the bank's events, and Init then supplies the pack. Its sku is stored, since both
 * the purchase and the check on incoming events need it. The close button opens a question first
 * instead of closing the popup.
 */
#include "game/PopUps/Offers/InstantOfferPopup.h"

#include "engine/Core/Ascii.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/PopUps/Offers/OfferCard.h"
#include "game/PopUps/UniversalPopUpView.h"

REGISTER_COMPONENT(InstantOfferPopup)

void InstantOfferPopup::OnCreate() {
    Super::OnCreate();
    _closeButton->OnClick.Add(this, &InstantOfferPopup::AskBeforeClosing);
    _card->OnBuy.Add(this,
                     [this] { Game::BankController()->PurchaseProduct(_sku, PurchaseSourceInfo("instant_offer")); });
    Game::BankController()->OnPurchaseSuccessReceived.Add(this, &InstantOfferPopup::CloseIfBought);
    // A pending purchase closes the popup too, so the same pack can't be bought again from here in
    // the meantime.
    Game::BankController()->OnPendingPurchaseReceived.Add(this, &InstantOfferPopup::CloseIfBought);
}

void InstantOfferPopup::Init(const StoreData& pack, const std::string& solvencyRateId, const std::string& shownSource) {
    _sku = pack.Sku;
    // In single precision, because 0.29 would become 28 in double precision.
    const int bonusPercent = static_cast<int>(pack.Discount * 100.0f);
    // The bonus is cut to a whole percent, not rounded: a discount of 0.295 gives 29.
    _card->Show(Localize("instant_offer_title"), Localize("instant_offer_text"), bonusPercent, pack.ProcessedRewards(),
                _sku);
    Game::AnalyticsController()->SendEvent(
        "offer_shown",
        {{"offer", "instant_offer_" + Ascii::ToLower(solvencyRateId)}, {"sku", _sku}, {"source", shownSource}});
}

void InstantOfferPopup::CloseIfBought(const PurchaseData& purchase) {
    // An event for another product leaves the offer open.
    if (purchase.ProductID == _sku) CloseScreen();
}

void InstantOfferPopup::AskBeforeClosing() {
    // The question may outlast the offer, for instance when a purchase goes through meanwhile, so
    // the popup is held by a Ref and checked before use.
    const auto close = [popup = Ref(this)] {
        if (popup) popup->CloseScreen();
    };
    UniversalPopUpView::Create(UniversalPopUpView::InstantOfferWarningPopup)
        .ShowErrorPopupTwoButtons(Localize("instant_offer_full_desc"), Localize("instant_offer_close"), close,
                                  Localize("instant_offer_back"), {}, Localize("instant_offer_full_title"));
}

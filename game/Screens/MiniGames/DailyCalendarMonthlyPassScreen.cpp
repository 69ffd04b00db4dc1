/*
 * Offers the calendar pass, or shows until when it is valid. UpdateState sets everything that
 * depends on the pass or the discount, and runs at the start, after SetHasDiscount and whenever
 * the benefits change. `_hasDiscount` picks the product for both the price on the button and the
 * purchase, so the two stay in step.
 */
#include "game/Screens/MiniGames/DailyCalendarMonthlyPassScreen.h"

#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Localization/LocalDates.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/MiniGames/DailyCalendarManager.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/SubscriptionManager.h"
#include "game/Screens/LegalPageScreen.h"
#include "game/UIElements/Benefits/BenefitsWidget.h"

REGISTER_COMPONENT(DailyCalendarMonthlyPassScreen)

void DailyCalendarMonthlyPassScreen::OnCreate() {
    Super::OnCreate();
    _closeButton->OnClick.Add(this, &DailyCalendarMonthlyPassScreen::CloseScreen);
    _activateButton->OnClick.Add(this, &DailyCalendarMonthlyPassScreen::OnActivateClicked);
    _restorePurchasesButton->OnClick.Add(this, [] { Game::BankController()->RestorePurchases(); });
    _manageSubscriptionsButton->OnClick.Add(this, [] { Game::BankController()->OpenSubscriptionManager(); });
    // Each listener copies its page, because the loop variables are gone by the time of a click.
    for (const auto& [button, page] : {std::pair{_termsOfUseButton, LegalPage::Terms},
                                       {_subscriptionTermsButton, LegalPage::Subscription},
                                       {_privacyPolicyButton, LegalPage::Privacy}})
        button->OnClick.Add(this, [page] { LegalPageScreen::Open(page); });
}

void DailyCalendarMonthlyPassScreen::OnStart() {
    // One multiplier feeds both the benefit texts and the labels: 3 gives "×3" on each label.
    const int multiplier = Game::DailyCalendarManager()->GetPassMultiplier();
    _benefitsWidget->SetBenefits({"calendar_pass_benefit1", "calendar_pass_benefit2", "calendar_pass_benefit3"},
                                 {{"num1", multiplier}});
    for (const auto& text : _passMultiplierTexts)
        text->SetText(fmt::format("×{}", multiplier));
    Game::BenefitsManager()->OnBenefitsChanged.Add(this, &DailyCalendarMonthlyPassScreen::UpdateState);
    UpdateState();
    Super::OnStart();
}

void DailyCalendarMonthlyPassScreen::SetHasDiscount(bool hasDiscount) {
    // Without a price for the discounted pass, offer the usual one.
    _hasDiscount =
        hasDiscount && Game::BankController()->GetPriceText(Game::DailyCalendarManager()->GetSubscriptionSku(true));
    // SetHasDiscount may come before or after OnStart, since both end with this update.
    UpdateState();
}

void DailyCalendarMonthlyPassScreen::UpdateState() {
    const bool hasPass = DailyCalendarManager::HasActivePass();
    for (const auto& element : _activePassElements)
        element->SetActive(hasPass);
    for (const auto& element : _inactivePassElements)
        element->SetActive(!hasPass);
    ShowDiscount();
    ShowPrice();

    // Asked separately from HasActivePass: the date needs the subscription itself, and without one
    // the text is hidden.
    const auto pass = Game::SubscriptionManager()->GetSubscription(SubscriptionBenefits::DailyCalendar);
    _validUntilText->GetObject().SetActive(pass.has_value());
    if (!pass) return;
    // Converted first, so that the player sees the local day. An end at 23:30 UTC falls on the
    // next day at UTC+2.
    const std::string date = LocalDates::ShortDate(pass->ExpirationDate.ToLocal());
    _validUntilText->SetText(Localize("calendar_pass_validuntil", {{"date", date}}));
}

/// Shows the discount only when both prices are known.
void DailyCalendarMonthlyPassScreen::ShowDiscount() {
    const auto productOf = [](bool discount) {
        return Game::BankController()->GetProduct(Game::DailyCalendarManager()->GetSubscriptionSku(discount));
    };
    // A null here carries through: the usual product is looked up only if there is a reduced one,
    // and `isCheaper` is true only if both exist. The prices can therefore be read below without
    // further checks. With an active pass there is no discount to show.
    const BankProduct* reduced = _hasDiscount && !DailyCalendarManager::HasActivePass() ? productOf(true) : nullptr;
    const BankProduct* usual = reduced ? productOf(false) : nullptr;
    const bool isCheaper = usual && reduced->PriceMicros < usual->PriceMicros;
    _discount->GetObject().SetActive(isCheaper);
    if (!isCheaper) return;
    // The casts keep the fraction, which a division of whole numbers would cut to 0. Prices of
    // 7,000,000 and 10,000,000 micros give 0.7, so 0.3 goes to the text. The divisor can't be 0,
    // as it is larger than the reduced price.
    const double part = static_cast<double>(reduced->PriceMicros) / static_cast<double>(usual->PriceMicros);
    _discount->SetText(Store::GetRoundedToFivePercentDiscountText(static_cast<float>(1 - part)));
}

void DailyCalendarMonthlyPassScreen::ShowPrice() {
    const auto price =
        Game::BankController()->GetPriceText(Game::DailyCalendarManager()->GetSubscriptionSku(_hasDiscount));
    // Without a price the pass can't be bought, so the button is locked and says that the store is
    // unavailable.
    _activateButton->SetInteractable(price.has_value());
    _activateButton->SetText(price ? Localize("calendar_pass_activate_price", {{"price", *price}})
                                   : Localize("store_unavailable"));
}

void DailyCalendarMonthlyPassScreen::OnActivateClicked() {
    // Read before closing, so that the purchase needs nothing from the screen after CloseScreen.
    const std::string sku = Game::DailyCalendarManager()->GetSubscriptionSku(_hasDiscount);
    CloseScreen();
    Store::BuyCalendarPass(sku, PurchaseSourceInfo("calendar_pass_popup"));
}

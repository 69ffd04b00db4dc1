/*
 * Sells unlimited swipes, at a discount or at the usual price. Refresh draws the whole offer, and
 * runs both when the event is shown as running and when the reminder toggle is hidden. The product
 * id is remembered after its first use, so the price, the goods and the purchase belong to the
 * same product. A successful purchase closes the popup.
 */
#include "game/PopUps/LiveOps/UnlimitedSwipesLiveOpsSalePopup.h"

#include "engine/Ui/Label.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/GameEventIds.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"
#include "game/UIElements/Currency/CurrenciesContainer.h"
#include "game/UIElements/TextLocalizer.h"

REGISTER_COMPONENT(UnlimitedSwipesLiveOpsSalePopup)

std::string UnlimitedSwipesLiveOpsSalePopup::EventId() const {
    return GameEventIds::UnlimitedSwipesLiveOpsSale;
}

void UnlimitedSwipesLiveOpsSalePopup::OnCreate() {
    Super::OnCreate();
    _buyButton->OnClick.Add(this, &UnlimitedSwipesLiveOpsSalePopup::OnBuyButtonClick);
    Game::CountersManager()->RequestGlobalCounter(CurrencyType::Gems, *this, false);
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::BlockScreenChanges);
}

void UnlimitedSwipesLiveOpsSalePopup::OnEnable() {
    Super::OnEnable();
    // Any successful purchase closes the popup, as the purchase data isn't looked at. The
    // subscription lasts only while the popup is enabled.
    Game::BankController()->OnPurchaseSuccessReceived.Add(this, [this](const PurchaseData&) { CloseScreen(); });
}

void UnlimitedSwipesLiveOpsSalePopup::OnDisable() {
    Game::BankController()->OnPurchaseSuccessReceived.RemoveAllOf(this);
    Super::OnDisable();
}

void UnlimitedSwipesLiveOpsSalePopup::ShowAsRunning() {
    Super::ShowAsRunning();
    _headerBackground->SetGradient(_headerBackgroundActive);
    _titleTextLocalizer->Localize("store_unlimited_title");
    _descriptionTextLocalizer->Localize("store_unlimited_text");
    Refresh();
}

/// Keeps the buy button, because the player has opened the popup to buy.
void UnlimitedSwipesLiveOpsSalePopup::HideRemindToggle() {
    Super::HideRemindToggle();
    Refresh();
}

void UnlimitedSwipesLiveOpsSalePopup::ShowAsUpcoming() {
    Super::ShowAsUpcoming();
    _headerBackground->SetGradient(_headerBackgroundUpcoming);
    _titleTextLocalizer->Localize("sale_upcoming_title");
    _descriptionTextLocalizer->Localize("sale_upcoming_desc");
}

// Refresh brings these objects back, so for a running offer it has to come after this method.
void UnlimitedSwipesLiveOpsSalePopup::HideDefaultElements() {
    Super::HideDefaultElements();
    _discountBadge->SetActive(false);
    _priceWithoutDiscountText->GetObject().SetActive(false);
    _buyButton->GetObject().SetActive(false);
    _goods->SetActive(false);
}

const std::string& UnlimitedSwipesLiveOpsSalePopup::CurrentProductSku() {
    // An empty value means that the id isn't known yet, so the manager is asked again on the next
    // call.
    if (_currentProductSku.empty()) _currentProductSku = Game::UnlimitedSwipesManager()->GetStoreItemSku();
    return _currentProductSku;
}

void UnlimitedSwipesLiveOpsSalePopup::Refresh() {
    const auto& items = Game::StoreConfig()->Items;
    const auto item = std::ranges::find(items, CurrentProductSku(), &StoreData::Sku);
    const auto price = Game::BankController()->GetPriceText(CurrentProductSku());
    // The price of the ordinary product serves as the price before the discount.
    const auto usualPrice = Game::BankController()->GetPriceText(UnlimitedSwipesManager::UnlimitedSwipesSku);
    // The product must be in the config, since the badge reads its discount from there. A product
    // sold at the usual price gets no badge.
    const bool isOnSale = item != items.end() && UnlimitedSwipesManager::IsDiscountSku(CurrentProductSku());
    _discountBadge->SetActive(isOnSale);
    if (isOnSale) _discountBadgeText->SetText(Amounts::WriteDiscount(item->Discount));
    // The old price makes sense only beside the new one, so both must be known.
    _priceWithoutDiscountText->GetObject().SetActive(isOnSale && price && usualPrice);
    if (usualPrice) _priceWithoutDiscountText->SetText(Localize("sale_usual_price", {{"price", *usualPrice}}));

    _buyButton->GetObject().SetActive(true);
    Store::ShowPrice(*_buyButton, CurrentProductSku(), "offer_buy");
    _goods->SetActive(true);
    // A product missing from the config gives an empty list of rewards, while the buy button stays
    // visible.
    _rewards->SetUp(item == items.end() ? std::vector<Reward>() : item->ActualRewards(), BoosterUnits::Hours);
}

void UnlimitedSwipesLiveOpsSalePopup::OnBuyButtonClick() {
    const auto cards = Game::UnlimitedSwipesManager();
    const std::string& sku = CurrentProductSku();
    // A second click does nothing while a purchase of this product is pending.
    if (!cards->TellIfPending(sku))
        Game::BankController()->PurchaseProduct(sku, PurchaseSourceInfo(Source), "",
                                                [cards, sku] { return cards->IsStillWanted(sku); });
}

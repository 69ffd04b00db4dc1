/*
 * Finds out what a product is, shows the popups and prices around its purchase, and starts the
 * purchases of passes. The success popup gets its picture through DescribeProduct, which falls
 * back from the store's records to the items registered with the bank. The last failure popup is
 * kept in one shared variable, so that the next result can close it. Both kinds of pass go through
 * BuyPass, which takes the checks for owned and pending passes as functions. The rest deals with
 * amounts: gems in place of goods, and the texts of discounts and prices.
 */
#include "game/Helpers/Store.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Currencies/RewardExtensions.h"
#include "game/Extensions/BankExtensions.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/KVOD/Bank/ProductsConfig.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/MiniGames/DailyCalendarPurchasedPopup.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "game/PopUps/Vip/VipStatusReceivedPopup.h"
#include "game/Purchases/PerpetualSubscriptionManager.h"
#include "game/Purchases/SubscriptionManager.h"
#include "game/Purchases/SubscriptionsConfig.h"
#include "game/Tabs/StoreTab/ItemIconSettings.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"
#include "game/Utils/Tirvo.h"

#include <cmath>

/// The open popup about a failed or pending purchase.
static Ref<UniversalPopUpView> failurePopup;

void Store::CloseFailurePopup() {
    if (failurePopup) failurePopup->CloseImmediately();
}

// The old failure popup is closed before the new popup exists, so the two don't lie on top of each
// other.
static UniversalPopUpView& CreatePopup(const char* subType) {
    Store::CloseFailurePopup();
    auto& popup = UniversalPopUpView::Create(subType);
    Game::CountersManager()->RequestInteractivityForAllCurrencies(popup, CounterInteractivity::Inherit);
    return popup;
}

/// Describes a product that has no store record: with its own rewards, and the name and picture of the largest gem pack
/// that isn't larger.
static StoreData DescribeOffer(const std::string& productId) {
    const auto gemsOf = [](const std::vector<Reward>& rewards) {
        return RewardExtensions::TryGetRewardAmount(rewards, CurrencyType::Gems).value_or(0);
    };
    StoreData offer;
    // An unregistered product keeps empty rewards. No pack can then match below, and the name
    // stays empty.
    if (Game::BankController()->IsStoreItemRegistered(productId))
        offer.Rewards = Game::BankController()->GetStoreItem(productId).Rewards;
    int most = 0;
    for (const StoreData& item : Game::StoreConfig()->Items) {
        const int gems = gemsOf(item.ActualRewards());
        // For an offer with 500 gems and packs of 100, 400 and 1000, most rises to 100 and then
        // 400, and the 1000 is skipped. Among packs with equal gems the first one wins. Items with
        // a description key aren't considered.
        if (!item.DescriptionKey.empty() || gems <= most || gems > gemsOf(offer.Rewards)) continue;
        most = gems;
        offer.Name = item.Name;
    }
    return offer;
}

// The store's items are searched first, so they win if a character has the same sku.
StoreData Store::FindStoreDataByProductId(const std::string& productId) {
    GameBalance& balance = *Game::GameBalance();
    for (const auto* items : {&balance.StoreConfig()->Items, &balance.StoreEpicCharactersConfig()->Items})
        for (const StoreData& item : *items)
            if (item.Sku == productId) return item;
    // Callers recognise a failed search by the empty Sku of this record.
    return {};
}

StoreData Store::DescribeProduct(const std::string& productId) {
    const StoreData record = FindStoreDataByProductId(productId);
    return record.Sku.empty() ? DescribeOffer(productId) : record;
}

std::optional<std::string> Store::TryGetStoreItemNameByProductId(const std::string& productId) {
    // An empty id is logged as an error, while an unknown one gives an empty result without a
    // message.
    if (productId.empty()) {
        Tirvo::LogError("Trying to get store item name by empty productID/sku", "StoreHelper");
        return {};
    }
    const StoreData found = FindStoreDataByProductId(productId);
    return found.Sku.empty() ? std::nullopt : std::optional(found.Name);
}

void Store::ShowSuccessfulPurchasePopup(std::function<void()> onClose, const PurchaseData& data) {
    auto& popup = CreatePopup(UniversalPopUpView::SuccessfulPurchasePopup);
    const SpriteRef goods = ItemIconSettings::GetSprite(DescribeProduct(data.ProductID).Name);
    const std::string firstLine = data.Title.empty() ? "" : "<b>" + data.Title + "</b>\n";
    popup.ShowMessagePopupSingleButton(firstLine + Localize("purchase_ok_body"),
                                       UniversalPopUpView::ButtonType::YesLong, Localize("popup_OK_button"), {},
                                       Localize("purchase_ok_caption"));
    popup.ShowPrize(goods ? goods : Sprites::Find("Art/mark"));
    // The rewards are copied into the listener, since data is only a reference and may be gone
    // when the popup closes. The trails start before onClose runs.
    popup.OnPopupClose.Add(&popup, [onClose, rewards = data.ProcessedRewards()] {
        for (const Reward& reward : rewards)
            Game::CountersManager()->AnimateTrail(reward, {}, BoosterUnits::Hours);
        if (onClose) onClose();
    });
}

void Store::ShowSuccessfulSubscriptionPopup(SubscriptionBenefits benefits, std::function<void()> callback) {
    if (benefits != SubscriptionBenefits::VipPass && benefits != SubscriptionBenefits::DailyCalendar)
        return Tirvo::LogError(
            fmt::format("Can't create a screen for unknown subscription benefits type {}", NameOf(benefits)));
    // This popup doesn't come from CreatePopup, so the last failure has to be closed here.
    CloseFailurePopup();
    PopupScreen* popup =
        benefits == SubscriptionBenefits::VipPass
            ? static_cast<PopupScreen*>(Game::ScreenManager()->CreateScreen<GoldVipStatusReceivedPopup>())
            : Game::ScreenManager()->CreateScreen<DailyCalendarPurchasedPopup>();
    if (!callback) return;
    // When the popup is queued, the listener can't be added, and the callback would never come.
    if (!popup) return callback();
    popup->OnPopupClose.Add(popup, std::move(callback));
}

void Store::ShowFailedPurchasePopup(const std::string& code, const std::string& title, std::function<void()> onClose) {
    auto& popup = CreatePopup(UniversalPopUpView::FailedPurchasePopup);
    // Must come after CreatePopup, which closes whatever popup is stored here.
    failurePopup = &popup;
    if (onClose) popup.OnPopupClose.Add(&popup, std::move(onClose));
    // A pending purchase must not look like a failed one, or the player would buy it again.
    if (code == PendingCode) {
        popup.ShowMessagePopupSingleButton(Localize("purchase_pending_body", {{"title", title}}),
                                           UniversalPopUpView::ButtonType::YesLong, Localize("popup_OK_button"), {},
                                           Localize("purchase_pending_caption"));
        return popup.ShowSign(Sprites::Find("Icons/clock"));
    }
    popup.ShowErrorPopup(Localize("purchase_error_body", {{"code", code}}), Localize("popup_OK_button"), {},
                         Localize("purchase_error_caption"));
    popup.ShowSign(Sprites::Find("Icons/warning"));
}

void Store::ShowPrice(Button& button, const std::string& sku, std::string_view key) {
    const auto price = Game::BankController()->GetPriceText(sku);
    // Set on each call, so a button that was disabled earlier works again once there is a price.
    button.SetInteractable(price.has_value());
    if (!price) return button.SetText(Localize("store_unavailable"));
    button.SetText(key.empty() ? *price : Localize(key, {{"price", *price}}));
}

bool Store::BringsGoldVip(const PurchaseData& purchase) {
    // The subscriptions' config decides about the products it lists, whatever their benefits are.
    // The perpetual manager is asked only about the others.
    const SubscriptionData* pass = Game::GameBalance()->SubscriptionsConfig()->Find(purchase.ProductID);
    return pass ? pass->Benefits == SubscriptionBenefits::VipPass
                : Game::PerpetualSubscriptionManager()->IsResponsible(purchase.ProductID);
}

static bool BringsCalendarPass(const PurchaseData& purchase) {
    const SubscriptionData* pass = Game::GameBalance()->SubscriptionsConfig()->Find(purchase.ProductID);
    return pass && pass->Benefits == SubscriptionBenefits::DailyCalendar;
}

static bool HasGoldVip() {
    return Game::PerpetualSubscriptionManager()->HasSubscription() ||
           Game::SubscriptionManager()->HasSubscription(SubscriptionBenefits::VipPass);
}

static bool HasCalendarPass() {
    return Game::SubscriptionManager()->HasSubscription(SubscriptionBenefits::DailyCalendar);
}

/// For goods that several products bring: a second one isn't sold while the first waits for its payment.
static void BuyPass(const std::string& sku, const PurchaseSourceInfo& source, bool (*isOwned)(),
                    bool (*bringsTheSame)(const PurchaseData&)) {
    BankController& bank = *Game::BankController();
    if (bank.TellIfPending(bringsTheSame)) return;
    // The condition is handed over as a function, so it uses the state at the time it is called.
    // It repeats the pending check and is also false for a pass that is owned by then.
    bank.PurchaseProduct(sku, source, "", [=, &bank] { return !isOwned() && !bank.TellIfPending(bringsTheSame); });
}

void Store::BuyGoldVip(const std::string& sku, const PurchaseSourceInfo& source) {
    BuyPass(sku, source, HasGoldVip, BringsGoldVip);
}

void Store::BuyCalendarPass(const std::string& sku, const PurchaseSourceInfo& source) {
    BuyPass(sku, source, HasCalendarPass, BringsCalendarPass);
}

namespace {

struct SellersName {
    std::string id;
    RECORD(SellersName, id)
};

}  // namespace

bool Store::IsFormerOrderFrom(std::string_view seller, const PurchaseData& purchase) {
    // A registered product is still on sale, so its order isn't a former one, whatever the payload
    // says.
    if (Game::BankController()->IsStoreItemRegistered(purchase.ProductID)) return false;
    const auto order = BankExtensions::TryParsePayload<SellersName>(purchase.Purchase);
    return order && order->id == seller;
}

// The gems follow the best rate among packs that cost no more than the product. At a price of 10,
// with packs of 500 gems for 5, 1200 for 10 and 3000 for 20, the last is too dear and the rate is
// 120. A part of 0.5 then gives 10 * 0.5 * 120 = 600 gems.
void Store::MakeGood(const std::string& sku, double part) {
    constexpr double unlistedPrice = 9.99;  // the usual price of a character, the most frequent case
    const ProductsConfig& products = *Game::GameBalance()->ProductsConfig();
    const auto priceOf = [&](const std::string& id) {
        const auto* product = products.GetProduct(id);
        return product ? product->ActualPrice() : 0;
    };
    // A product that isn't listed, or is listed at 0, counts with the usual price.
    const double paid = priceOf(sku) > 0 ? priceOf(sku) : unlistedPrice;
    double gemsForADollar = 0;
    for (const StoreData& pack : Game::StoreConfig()->Items) {
        const auto gems = RewardExtensions::TryGetRewardAmount(pack.ActualRewards(), CurrencyType::Gems);
        const double price = priceOf(pack.Sku);
        // The check for a price above 0 prevents a division by zero, as priceOf returns 0 for
        // unknown packs. If no pack qualifies, the rate stays 0 and so do the gems.
        if (gems && price > 0 && price <= paid) gemsForADollar = std::max(gemsForADollar, *gems / price);
    }
    const int gems = static_cast<int>(std::ceil(paid * part * gemsForADollar));
    Game::CurrenciesManager()->AddCurrency(CurrencyType::Gems, gems, "made_good");
    Game::CountersManager()->UpdateDisplayValue(CurrencyType::Gems, true);
    Game::BankController()->NoteReplacedGoods();
}

void Store::ShowSilentStorePopup() {
    UniversalPopUpView::Create("RestorePurchasesPopup")
        .ShowMessagePopupSingleButton(Localize("vip_not_restored_text"), UniversalPopUpView::ButtonType::YesLong,
                                      Localize("popup_OK_button"), {}, Localize("vip_not_restored_title"));
}

std::string Store::GetRoundedToFivePercentDiscountText(float discount) {
    // 0.32 times 20 is 6.4, which rounds to 6 and gives 30. In the default rounding mode halves go
    // to the even number: 0.125 gives 2.5, then 2 and 10.
    return Amounts::WriteDiscount(std::lrint(discount * 20) * 5);
}

std::string Store::ReplaceAmount(const std::string& priceText, double amount) {
    // Everything between the first and the last digit belongs to the number: stores use many kinds of separators.
    const std::size_t first = priceText.find_first_of("0123456789"), last = priceText.find_last_of("0123456789");
    if (first == std::string::npos) return priceText;
    // With "$4.99" the part after the last digit is empty, which substr allows at the very end.
    // The new amount gets a point and two decimals, whatever the store's own format is.
    return fmt::format("{}{:.2f}{}", priceText.substr(0, first), amount, priceText.substr(last + 1));
}

std::optional<std::string> Store::GetFormerPriceText(const BankProduct& product, float discount) {
    // The discount is in percent here, 50 and not 0.5. At 100 the next line would divide by zero.
    // The negated form also turns away NaN.
    if (!(discount > 0 && discount < 100)) return {};
    // 4990000 micros at 50 % give 9980000, which is 9.98. Rounding up to 10 and taking off a cent
    // gives 9.99.
    return ReplaceAmount(product.Price, std::ceil(product.PriceMicros / (100 - discount) * 100 / 1e6f) - 0.01);
}

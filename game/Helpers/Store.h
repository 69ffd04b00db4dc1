#pragma once

#include "game/Purchases/IBenefits.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Tabs/StoreTab/StoreData.h"

#include <functional>
#include <optional>

class Button;
struct BankProduct;
struct PurchaseData;

/// What everybody who sells something shares.
namespace Store {

/// Stands in place of an error's code for a purchase that waits to be paid.
inline constexpr const char* PendingCode = "1000";

/// Among the store's things, then among the people's. For what an offer sells, without a product: how it looks, and
/// what it brings. Else an empty record.
StoreData FindStoreDataByProductId(const std::string& productId);
std::optional<std::string> TryGetStoreItemNameByProductId(const std::string& productId);

/// When it closes, the goods fly to their counters.
void ShowSuccessfulPurchasePopup(std::function<void()> onClose, const PurchaseData& data);
void ShowSuccessfulSubscriptionPopup(SubscriptionBenefits benefits, std::function<void()> callback);
void ShowFailedPurchasePopup(const std::string& code, std::function<void()> onClose = {});
/// Nothing was bought: the phone's store only hasn't said what there is.
void ShowSilentStorePopup();

/// The price, within the words of `key` if there are any; a product that can't be bought switches the button off.
void ShowPrice(Button& button, const std::string& sku, std::string_view key = "");

/// For a time, or for good.
bool BringsGoldVip(const PurchaseData& purchase);
/// Sells a gold VIP, unless one waits to be paid.
void BuyGoldVip(const std::string& sku, const PurchaseSourceInfo& source);
/// The same for the calendar's pass, which has two prices.
void BuyCalendarPass(const std::string& sku, const PurchaseSourceInfo& source);

/// An offer's product may be replaced before an old order of it is paid. That order still names who sold it; nobody
/// sells its product any more.
bool IsFormerOrderFrom(std::string_view seller, const PurchaseData& purchase);

/// Pays gems for what a product brings and the player can't use: as many as this part of its price buys.
void MakeGood(const std::string& sku, double part = 1);

/// 0.33 is "-35%".
std::string GetRoundedToFivePercentDiscountText(float discount);
/// The store's way of writing a price, with another amount: "4,99 €" and 9.99 are "9.99 €".
std::string ReplaceAmount(const std::string& priceText, double amount);
/// What it costs without a discount of so many percent; nothing where that makes no sense.
std::optional<std::string> GetFormerPriceText(const BankProduct& product, float discount);

}  // namespace Store

#pragma once

#include "game/Purchases/IBenefits.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Tabs/StoreTab/StoreData.h"

#include <functional>
#include <optional>

class Button;
struct BankProduct;
struct PurchaseData;

/// Functions for all features that sell products.
namespace Store {

/// Used instead of an error code for a purchase that waits for its payment.
inline constexpr const char* PendingCode = "1000";

/// The record of the product in the store, or else among the characters; else an empty record.
StoreData FindStoreDataByProductId(const std::string& productId);
/// The same, but the product of an offer gets a record with its rewards and the name of a similar pack.
StoreData DescribeProduct(const std::string& productId);
std::optional<std::string> TryGetStoreItemNameByProductId(const std::string& productId);

/// When the popup closes, the rewards fly into their counters.
void ShowSuccessfulPurchasePopup(std::function<void()> onClose, const PurchaseData& data);
void ShowSuccessfulSubscriptionPopup(SubscriptionBenefits benefits, std::function<void()> callback);
/// With `PendingCode`, `title` says what the player has ordered.
void ShowFailedPurchasePopup(const std::string& code, const std::string& title = "",
                             std::function<void()> onClose = {});
/// Also done by the popups above, as the last failure is out of date then.
void CloseFailurePopup();
/// Says that the store couldn't be asked, and that nothing was bought.
void ShowSilentStorePopup();

/// Shows the price on the button, inside the text of `key` if one is given. Disables the button when the product can't
/// be bought.
void ShowPrice(Button& button, const std::string& sku, std::string_view key = "");

/// With a subscription or the perpetual VIP.
bool BringsGoldVip(const PurchaseData& purchase);
/// Sells a gold VIP, unless another one waits for its payment.
void BuyGoldVip(const std::string& sku, const PurchaseSourceInfo& source);
/// The same for the calendar's pass, which has two products.
void BuyCalendarPass(const std::string& sku, const PurchaseSourceInfo& source);

/// Whether this is an old order of a product that the offer doesn't sell any more. The order's payload still contains
/// the offer's id.
bool IsFormerOrderFrom(std::string_view seller, const PurchaseData& purchase);

/// Adds gems for goods that the player can't use, as many as `part` of the product's price would buy.
void MakeGood(const std::string& sku, double part = 1);

/// 0.33 gives "-35%".
std::string GetRoundedToFivePercentDiscountText(float discount);
/// Puts another amount into a price text of the store: "4,99 €" and 9.99 give "9.99 €".
std::string ReplaceAmount(const std::string& priceText, double amount);
/// The price without a discount of this many percent; empty when there is no valid discount.
std::optional<std::string> GetFormerPriceText(const BankProduct& product, float discount);

}  // namespace Store

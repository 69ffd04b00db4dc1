#pragma once

#include <optional>
#include <string>
#include <string_view>

struct PurchasedSubscription;

/// The texts about the time left of a VIP.
namespace SubscriptionHelper {

/// A date when it is more than a month away, else the time left; empty when the subscription has expired.
std::optional<std::string> TryGetExpirationLabelForGoldenSubscription(
    const std::optional<PurchasedSubscription>& subscription);
std::string GetSilverSubscriptionExpirationLabel();
/// Days, or a countdown on the last one.
std::string GetSilverTimeLeftText();

/// The word "day" in the form for this number.
std::string GetDaysWord(int days);
/// "7 days"
std::string GetDaysText(int days);

}  // namespace SubscriptionHelper

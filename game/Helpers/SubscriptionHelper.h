#pragma once

#include <optional>
#include <string>
#include <string_view>

struct PurchasedSubscription;

/// How long a VIP still lasts, in the player's words.
namespace SubscriptionHelper {

/// A date when it is more than a month away, else the time that is left; nothing when it is over.
std::optional<std::string> TryGetExpirationLabelForGoldenSubscription(
    const std::optional<PurchasedSubscription>& subscription);
std::string GetSilverSubscriptionExpirationLabel();

/// What stands behind a number of days.
std::string GetDaysWord(int days);
/// "7 days"
std::string GetDaysText(int days);

}  // namespace SubscriptionHelper

#pragma once

struct BankPurchaseResult;

namespace FacebookHelper {

inline constexpr const char* LogChannel = "FacebookHelper";

/// Tells the social network of a purchase. A failure is only logged.
void SendPurchaseAnalytics(const BankPurchaseResult& purchase);

}  // namespace FacebookHelper

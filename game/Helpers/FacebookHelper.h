#pragma once

struct BankPurchaseResult;

namespace FacebookHelper {

inline constexpr const char* LogChannel = "FacebookHelper";

/// Reports a purchase to the social network. A failure is only logged.
void SendPurchaseAnalytics(const BankPurchaseResult& purchase);

}  // namespace FacebookHelper

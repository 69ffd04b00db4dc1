#pragma once

#include "game/Analytics/AnalyticsController.h"

struct MediatedAd;

/// Reports the revenue of adverts: of each one, and whenever the sum exceeds one cent or five cents.
namespace AnalyticsForUA {

inline constexpr const char* LogChannel = "AnalyticsForUA";
inline constexpr double OneCent = 0.01;
inline constexpr double FiveCents = 0.05;

void IronSourceEventsOnImpressionDataReadyEvent(const MediatedAd& impressionData);
EventParameter MakeValueParam(double value);
/// The event that adverts and purchases have in common.
void SendTotalMonetizationEventVariant(const std::string& eventName, const EventParameter& valueParam);

}  // namespace AnalyticsForUA

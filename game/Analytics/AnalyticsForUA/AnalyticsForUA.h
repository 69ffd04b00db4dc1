#pragma once

#include "game/Analytics/AnalyticsController.h"

struct MediatedAd;

/// Reports what adverts earn: each one, and whenever they add up to more than a cent, or five.
namespace AnalyticsForUA {

inline constexpr const char* LogChannel = "AnalyticsForUA";
inline constexpr double OneCent = 0.01;
inline constexpr double FiveCents = 0.05;

void IronSourceEventsOnImpressionDataReadyEvent(const MediatedAd& impressionData);
EventParameter MakeValueParam(double value);
/// What adverts and purchases report alike.
void SendTotalMonetizationEventVariant(const std::string& eventName, const EventParameter& valueParam);

}  // namespace AnalyticsForUA

#pragma once

#include <string_view>

class AdPlacement;
struct InterstitialConfig;

/// Checks the limits of an interstitial placement.
namespace InterstitialAvailabilityChecker {

/// The default interstitial has no placement and no limits. A request is counted only when both cooldowns have passed.
bool IsCanShowAccordingPlacementState(std::string_view placementId, AdPlacement* placement,
                                      bool isIncreaseShowRequests);
bool IsActivationCooldownPassed(const InterstitialConfig& interstitialConfig);
bool IsShowCooldownPassed(const InterstitialConfig& interstitialConfig, const AdPlacement& placement);

}  // namespace InterstitialAvailabilityChecker

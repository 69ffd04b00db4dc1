#pragma once

#include <string_view>

class AdPlacement;
struct InterstitialConfig;

/// Whether it is time for an interstitial at some place.
namespace InterstitialAvailabilityChecker {

/// The default interstitial has no placement, and no limits. A request is counted only once both waits are over.
bool IsCanShowAccordingPlacementState(std::string_view placementId, AdPlacement* placement,
                                      bool isIncreaseShowRequests);
bool IsActivationCooldownPassed(const InterstitialConfig& interstitialConfig);
bool IsShowCooldownPassed(const InterstitialConfig& interstitialConfig, const AdPlacement& placement);

}  // namespace InterstitialAvailabilityChecker

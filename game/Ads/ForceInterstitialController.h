#pragma once

#include <functional>

class AdManager;
struct AdManagerConfig;
struct InterstitialAdsConfig;

/// Shows an interstitial after every few rewarded videos, if the configuration says so.
class ForceInterstitialController {
public:
    ForceInterstitialController(AdManager& adManager, const AdManagerConfig& adManagerConfig,
                                const InterstitialAdsConfig& interstitialAdsConfig)
        : _adManager(adManager), _adManagerConfig(adManagerConfig), _interstitialAdsConfig(interstitialAdsConfig) {}

    bool IsEnabled() const;
    /// The callback runs once: at once, or after the interstitial.
    void TryShowInterstitialAfterRewardedVideo(std::function<void()> rvCallback);
    /// Runs the callback of a rewarded video whose interstitial ends with the scene.
    void RunWaitingCallback();

private:
    AdManager& _adManager;
    const AdManagerConfig& _adManagerConfig;
    const InterstitialAdsConfig& _interstitialAdsConfig;
    std::function<void()> _rvCallback;
    int _videoWatchedCount = 0;  ///< isn't reset when the interstitial couldn't be shown, so the next video tries again
};

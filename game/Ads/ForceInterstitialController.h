#pragma once

#include <functional>

class AdManager;
struct AdManagerConfig;
struct InterstitialAdsConfig;

/// Puts an interstitial between every few films and their reward, where the studio wants that.
class ForceInterstitialController {
public:
    ForceInterstitialController(AdManager& adManager, const AdManagerConfig& adManagerConfig,
                                const InterstitialAdsConfig& interstitialAdsConfig)
        : _adManager(adManager), _adManagerConfig(adManagerConfig), _interstitialAdsConfig(interstitialAdsConfig) {}

    bool IsEnabled() const;
    /// The callback runs once: now, or after the interstitial.
    void TryShowInterstitialAfterRewardedVideo(std::function<void()> rvCallback);
    /// The interstitial won't be seen to its end; the film before it was.
    void RunWaitingCallback();

private:
    AdManager& _adManager;
    const AdManagerConfig& _adManagerConfig;
    const InterstitialAdsConfig& _interstitialAdsConfig;
    std::function<void()> _rvCallback;
    int _videoWatchedCount = 0;  ///< stays when the interstitial couldn't be shown, so the next film tries again
};

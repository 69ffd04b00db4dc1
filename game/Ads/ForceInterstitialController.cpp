/*
 * Counts rewarded videos and puts an interstitial between a due one and its callback.
 */
#include "game/Ads/ForceInterstitialController.h"

#include "game/Ads/AdManager.h"
#include "game/Ads/InterstitialAdsConfig.h"

bool ForceInterstitialController::IsEnabled() const {
    const InterstitialConfig* row = _interstitialAdsConfig.Find(AdPlacements::ForceInterstitialAfterRV);
    return _adManagerConfig.forceInterstitialAfterRewardQuantity > 0 && row && row->IsEnabled();
}

void ForceInterstitialController::TryShowInterstitialAfterRewardedVideo(std::function<void()> rvCallback) {
    // While the feature is off the count doesn't grow, since the test stops before the increment.
    // With a quantity of 3, the first two videos return here and the third goes on.
    if (!IsEnabled() || ++_videoWatchedCount < _adManagerConfig.forceInterstitialAfterRewardQuantity)
        return rvCallback();
    _rvCallback = std::move(rvCallback);
    const auto onEnd = [this](AdvertisementResult result) {
        if (result != AdvertisementResult::NotAvailable && result != AdvertisementResult::Failure)
            _videoWatchedCount = 0;
        RunWaitingCallback();
    };
    _adManager.ShowInterstitial(AdPlacements::ForceInterstitialAfterRV, onEnd, false, true);
}

void ForceInterstitialController::RunWaitingCallback() {
    // Emptied first, so the end of the interstitial and the end of the scene can't both run it.
    if (const auto callback = std::exchange(_rvCallback, {})) callback();
}

/*
 * Holds the state of the interstitial side: the advert on the screen, whether another is loaded,
 * and whether the current one has opened. The events of the service change these flags, and both
 * end events go through `Finish`.
 */
#pragma once

#include "game/Ads/IronSource/AdShowing.h"
#include "services/Ads.h"

/// Keeps one interstitial loaded, and shows it.
class IronSourceInterstitialProvider : public Referable {
public:
    static constexpr const char* LogChannel = "IronSource.Interstitial";

    IronSourceInterstitialProvider(std::function<void()> onAdsStartedDelegate,
                                   std::function<void()> onAdsEndedDelegate);

    // As of the last event or the last call of `LoadInterstitialIfNeeded`; it doesn't ask the
    // service.
    bool IsLoaded() const { return _isLoaded; }
    bool IsShowing() const { return _showing.IsOn(); }
    void LoadInterstitialIfNeeded();
    /// The result is `Success` however the interstitial was closed.
    void ShowInterstitial(const std::string& placementId, AdShowing::Callback resultCallback);
    void ResetState();

private:
    void OnReady(MediatedAd) { _isLoaded = true; }
    void OnLoadFailed() { _isLoaded = false; }
    void OnOpened();
    void OnClosed() { Finish(AdvertisementResult::Success); }
    void OnShowFailed() { Finish(AdvertisementResult::Failure); }
    void Finish(AdvertisementResult result);

    std::function<void()> _onAdsStartedDelegate;
    std::function<void()> _onAdsEndedDelegate;
    AdShowing _showing;
    // Used only in the error message. It keeps its value after the advert has ended.
    std::string _currentShowingPlacementId;
    bool _isLoaded = false;
    // Tells `Finish` whether the start was announced, and decides the result of a lost advert.
    bool _hasOpened = false;
};

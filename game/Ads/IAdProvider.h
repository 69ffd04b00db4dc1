#pragma once

#include "engine/Core/Event.h"
#include "game/Ads/AdvertisementResult.h"

#include <string>

/// Shows adverts and gives one answer to each request, on the main thread. It lives as long as the process.
class IAdProvider : public Referable {
public:
    using Callback = std::function<void(AdvertisementResult)>;

    virtual void Init(bool isUserConsentAccepted) = 0;
    virtual void ValidateIntegration() = 0;
    virtual void OnApplicationPause(bool isPaused) = 0;
    virtual bool IsRewardedVideoOrInterstitialAvailable() = 0;
    virtual void ShowRewardedVideo(const std::string& placementId, Callback callback) = 0;
    virtual bool IsInterstitialAvailable() const = 0;
    virtual void LoadInterstitial() = 0;
    virtual void ShowInterstitial(const std::string& placementId, Callback callback) = 0;
    virtual void SetUserConsent(bool isUserConsentAccepted) = 0;
    virtual void ShowBanner() = 0;
    virtual void HideBanner() = 0;
    /// Adds and removes the listeners of the service's events.
    virtual void Subscribe() = 0;
    virtual void Unsubscribe() = 0;
    /// Ends the advert on the screen. Its callback is only called if a rewarded video has already earned its reward.
    virtual void ResetState() = 0;

    Event<> OnAdsStared;
    Event<> OnAdsEnded;
};

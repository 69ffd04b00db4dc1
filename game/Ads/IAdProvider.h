#pragma once

#include "engine/Core/Event.h"
#include "game/Ads/AdvertisementResult.h"

#include <string>

/// Shows adverts, and gives one answer to each request, on the main thread. It lives as long as the process.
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
    /// Begins and ends listening to the service.
    virtual void Subscribe() = 0;
    virtual void Unsubscribe() = 0;
    /// Forgets what is on the screen. Only a film that has earned its reward is still answered.
    virtual void ResetState() = 0;

    Event<> OnAdsStared;
    Event<> OnAdsEnded;
};

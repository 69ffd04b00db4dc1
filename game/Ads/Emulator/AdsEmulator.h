/*
 * An advert provider that needs no service, so its calls for integration, pauses, consent and
 * listeners do nothing. The banner is handled by static methods and can be switched without an
 * instance.
 */
#pragma once

#include "game/Ads/IAdProvider.h"

class Object;

/// Shows short adverts without any service, for developers who want to skip them quickly.
class AdsEmulator : public IAdProvider {
public:
    static constexpr const char* LogChannel = "AdsEmulator";
    // In seconds, for rewarded videos and interstitials alike.
    static constexpr double EmulationDuration = 1.5;

    /// The chance in percent that a rewarded video is available.
    explicit AdsEmulator(float availabilityFactor = 100) : _availabilityFactor(availabilityFactor) {}

    static bool IsBannerSimulated();
    static void SetBannerSimulated(bool isShown);

    // Starts without a banner, even if one was left on the screen by an earlier use.
    void Init(bool) override { SetBannerSimulated(false); }
    void ValidateIntegration() override {}
    void OnApplicationPause(bool) override {}
    bool IsRewardedVideoOrInterstitialAvailable() override;
    void ShowRewardedVideo(const std::string& placementId, Callback callback) override;
    bool IsInterstitialAvailable() const override { return true; }
    void LoadInterstitial() override { _isInterstitialLoaded = true; }
    void ShowInterstitial(const std::string& placementId, Callback callback) override;
    void SetUserConsent(bool) override {}
    void ShowBanner() override;
    void HideBanner() override;
    void Subscribe() override {}
    void Unsubscribe() override {}
    // Drops the callback without calling it. The page isn't closed here, but its result no longer
    // reaches the caller.
    void ResetState() override { _callback = {}; }

private:
    void Show(bool isRewarded, Callback callback);

    float _availabilityFactor;
    // Empty unless an advert still owes its answer.
    Callback _callback;
    bool _isInterstitialLoaded = false;
};

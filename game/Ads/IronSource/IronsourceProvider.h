#pragma once

#include "engine/Core/Date.h"
#include "game/Ads/IAdProvider.h"
#include "game/Ads/IronSource/IronSourceInterstitialProvider.h"
#include "game/Ads/IronSource/UsersWaterfallConfig.h"

/// Turns the events of the mediation service into one answer for each request. If an interstitial pays more than a
/// rewarded video, or no video is available, an interstitial can replace it.
class IronsourceProvider : public IAdProvider {
public:
    static constexpr const char* LogChannel = "IronsourceProvider";
    /// The service may report the reward of a video up to this long after the video has closed.
    static constexpr double LateRewardSeconds = 0.3;

    void Init(bool isUserConsentAccepted) override;
    void ValidateIntegration() override { Services::Ads().ValidateIntegration(); }
    void OnApplicationPause(bool isPaused) override { Services::Ads().OnApplicationPause(isPaused); }
    bool IsRewardedVideoOrInterstitialAvailable() override {
        return CanInterstitialStandIn() || IsRewardedVideoAvailable();
    }
    void ShowRewardedVideo(const std::string& placementId, Callback callback) override;
    bool IsInterstitialAvailable() const override { return _interstitialProvider && _interstitialProvider->IsLoaded(); }
    void LoadInterstitial() override;
    void ShowInterstitial(const std::string& placementId, Callback callback) override;
    void SetUserConsent(bool isUserConsentAccepted) override { Services::Ads().SetConsent(isUserConsentAccepted); }
    void ShowBanner() override { Services::Ads().SetBannerShown(true); }
    void HideBanner() override { Services::Ads().SetBannerShown(false); }
    void Subscribe() override;
    void Unsubscribe() override;
    void ResetState() override;

private:
    enum class AdType { Video = 0, Interstitial = 1 };
    struct AdInfo {
        AdType Type;
        double Revenue;
        std::string Source;
    };

    bool IsRewardedVideoAvailable();
    void OnVideoAvailable(MediatedAd ad);
    void OnVideoUnavailable() { _isRewardedVideoAvailable = false; }
    void OnVideoOpened();
    void OnVideoRewarded() { _isRewarded = _video.IsOn(); }
    void OnVideoClosed();
    void OnVideoShowFailed();
    void OnInterstitialReady(MediatedAd ad) { TrySetAdsMode(AdType::Interstitial, ad); }
    void OnImpression(MediatedAd ad);
    void OnAdQualityInitFailed(int code, std::string message);
    Task<> FinishVideoSoon();
    /// `Success` if the reward has been reported, else `otherwise`.
    void FinishVideo(AdvertisementResult otherwise);

    void AssignWaterfallSegment(const MediatedAd& ad);
    void SetSegment(float price);

    bool CanInterstitialStandIn() const { return _isInterstitialInsteadOfVideoEnabled && IsInterstitialAvailable(); }
    void ShowInterstitialInsteadOfVideo(const std::string& placementId, Callback callback);
    bool IsWaitingForVideo() const;
    void TrySetAdsMode(AdType type, const MediatedAd& ad);
    AdType ChooseBestType() const;
    double GetRevenueForAdType(AdType type) const;

    AdShowing _video;
    Own<IronSourceInterstitialProvider> _interstitialProvider;
    UsersWaterfallConfig _usersWaterfallConfig;  ///< a copy, because the game's own record is destroyed at a reload
    std::vector<AdInfo> _revenueByType;
    AdType _selectedType = AdType::Video;
    std::optional<Date> _rewardedVideoUnavailableTimeStamp;
    bool _isInitialized = false;
    bool _isInterstitialInsteadOfVideoEnabled = false;
    bool _isRewardedVideoAvailable = false;
    bool _isRewarded = false;
};

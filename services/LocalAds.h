#pragma once

#include "engine/Core/Record.h"
#include "services/Ads.h"

#include <functional>

/// Shows example adverts. A file that can be edited decides how the next one ends:
///
///     {"answer": "watched", "seconds": 5}      or "closed early", "fails", "none"
///
/// Without a window there are no adverts.
class LocalAds : public AdMediation {
public:
    struct Settings {
        std::string answer = "watched";
        double seconds = 5;
        double videoRevenue = 0.004;
        double interstitialRevenue = 0.002;
        std::string network = "local";
        bool emulator = false;
        RECORD(Settings, answer, seconds, videoRevenue, interstitialRevenue, network, emulator)
    };
    struct Advert {
        bool IsRewarded = false;
        double Seconds = 0;
        bool ClosesEarly = false;  ///< the advert closes by itself, half way
    };
    /// Set by the game, which shows the adverts in its window.
    struct Host {
        /// Answers once, also when the window is destroyed.
        std::function<void(Advert advert, std::function<void(bool isWatched)> onEnd)> Show;
        std::function<void(bool isShown)> SetBannerShown;
    };
    static inline Host Lent;

    explicit LocalAds(const std::string& folder);
    /// The same as editing the file.
    void SetAnswer(const std::string& answer);

    void Init(const std::string& appKey) override;
    void InitAdQuality(const std::string&, const std::string&) override {}
    void SetConsent(bool) override {}
    void SetMetaData(const std::string&, const std::string&) override {}
    void SetSegment(const std::string&, const std::map<std::string, std::string>&) override {}
    void ShouldTrackNetworkState(bool) override {}
    /// The file may have been edited while the game was in the background.
    void OnApplicationPause(bool isPaused) override;
    void ValidateIntegration() override {}
    bool IsEmulated() const override { return _settings.emulator; }

    bool IsRewardedVideoAvailable() const override { return HasAdverts(); }
    void ShowRewardedVideo(const std::string& placement) override;
    bool IsInterstitialReady() const override { return _isInterstitialLoaded && HasAdverts(); }
    void LoadInterstitial() override;
    void ShowInterstitial(const std::string& placement) override;
    bool IsShowing() const override { return _isShowing; }
    void SetBannerShown(bool isShown) override;

private:
    bool HasAdverts() const { return Lent.Show && _settings.answer != "none"; }
    bool CanShow() const { return HasAdverts() && !_isShowing && _settings.answer != "fails"; }
    void Refresh();
    void TellOfVideo();
    MediatedAd Describe(bool isRewarded, const std::string& placement = "") const;
    void Show(bool isRewarded, const std::string& placement);

    std::string _file;
    Settings _settings;
    Referable _life;
    bool _isInterstitialLoaded = false;
    bool _isShowing = false;
};

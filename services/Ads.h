#pragma once

#include "engine/Core/Event.h"
#include "services/Slot.h"

#include <map>
#include <memory>
#include <optional>
#include <string>

/// What the mediation reports about an advert that was loaded or shown.
struct MediatedAd {
    std::optional<double> revenue;  ///< in US dollars
    std::string adNetwork;
    std::string adUnit;
    std::string instanceName;
    std::string placement;
    std::string auctionId;
    std::string country;
    std::string ab;
    std::string segmentName;
    std::string instanceId;
    std::string precision;
    std::optional<double> lifetimeRevenue;
    std::string encryptedCPM;
};

/// Finds adverts in many networks, and shows them above the game. Its events may come on any thread, twice, or never.
class AdMediation {
public:
    virtual ~AdMediation() = default;

    /// Called first, after the meta data. The key must never be logged.
    virtual void Init(const std::string& appKey) = 0;
    /// Starts the module that checks the quality of adverts.
    virtual void InitAdQuality(const std::string& appKey, const std::string& userId) = 0;
    /// Whether adverts may be chosen by the player's data; this is passed on to every network.
    virtual void SetConsent(bool hasConsent) = 0;
    virtual void SetMetaData(const std::string& key, const std::string& value) = 0;
    virtual void SetSegment(const std::string& name, const std::map<std::string, std::string>& values) = 0;
    virtual void ShouldTrackNetworkState(bool shouldTrack) = 0;
    virtual void OnApplicationPause(bool isPaused) = 0;
    virtual void ValidateIntegration() = 0;
    /// A run for developers, in which the game shows its adverts itself and asks nothing here.
    virtual bool IsEmulated() const { return false; }

    virtual bool IsRewardedVideoAvailable() const = 0;
    /// The placement may be empty.
    virtual void ShowRewardedVideo(const std::string& placement) = 0;
    virtual bool IsInterstitialReady() const = 0;
    virtual void LoadInterstitial() = 0;
    virtual void ShowInterstitial(const std::string& placement) = 0;
    /// True from the call that shows an advert until it has left the screen.
    virtual bool IsShowing() const = 0;
    virtual void SetBannerShown(bool isShown) = 0;

    Event<MediatedAd> OnVideoAvailable;
    Event<MediatedAd> OnVideoReady;  ///< raised where the game loads each video itself
    Event<> OnVideoUnavailable;
    Event<> OnVideoOpened;
    Event<> OnVideoRewarded;
    Event<> OnVideoClosed;
    Event<> OnVideoShowFailed;

    Event<MediatedAd> OnInterstitialReady;
    Event<> OnInterstitialLoadFailed;
    Event<> OnInterstitialOpened;
    Event<> OnInterstitialClosed;
    Event<> OnInterstitialShowFailed;

    Event<MediatedAd> OnImpression;
    Event<int, std::string> OnAdQualityInitFailed;
};

namespace Services {

inline AdMediation& Ads() {
    return Get<AdMediation>();
}

}  // namespace Services

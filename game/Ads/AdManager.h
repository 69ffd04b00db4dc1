#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "game/Ads/AdPlacements.h"
#include "game/Ads/AdvertisementResult.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

class AdPlacement;

/// The one way to advertising. There is no provider of films yet, so every answer is "not available" and callers take
/// their other way. They ask first, and pay the reward themselves:
///
///     if (Game::AdManager()->IsPlacementReadyAndAvailable(AdPlacements::Store))
///         Game::AdManager()->ShowRewardedVideo(AdPlacements::Store, onResult, true);
class AdManager : public Referable {
public:
    static constexpr const char* LogChannel = "AdManager";
    static constexpr const char* DefaultInterstitialPlacementId = "DefaultInterstitial";
    static constexpr const char* DefaultRewardedVideoPlacementId = "DefaultRewardedVideo";
    using Callback = std::function<void(AdvertisementResult)>;

    struct Config : ConfigBase {
        float CooldownInSecondsBetweenViews = 60;
    };

    /// Null when there is none.
    virtual AdPlacement* GetPlacement(std::string_view /*name*/) { return nullptr; }
    /// The one question before a film is offered or shown.
    virtual bool IsPlacementReadyAndAvailable(std::string_view name) const;
    /// What the next film there pays.
    virtual int GetReward(std::string_view name) const;
    /// Until it may be shown again.
    TimeSpan GetCooldownTimeLeft(std::string_view name) const;
    /// The whole length of that wait: at least a day.
    TimeSpan GetCooldownTime(std::string_view name) const;
    /// An advert that nobody has asked for; the request is counted, and the offer to be rid of them may follow.
    virtual void ShowInterstitial(std::string_view placementId, Callback callback = {});
    /// The callback may come inside the call, or when the film has closed; it may be empty.
    virtual void ShowRewardedVideo(std::string_view placementId, Callback callback,
                                   bool shouldShowUnavailableAdsPopup = true);

    /// Whether this player gets adverts that nobody has asked for.
    virtual bool IsInterstitialEnabled(std::string_view placementId) const;
    /// Whether one is due there now.
    virtual bool IsCanShowInterstitial(std::string_view placementId, bool isIncreaseShowRequests);
    virtual void ShowInterstitial(std::string_view placementId, Callback callback, bool isNeedToShowNoAdsPopup,
                                  bool isIncreaseShowRequests);

    /// Tells analytics of a film that was watched, and of what it paid where that is a number.
    void SendRewardedAd(std::string_view placementName, int reward) const;

    /// Something fills the screen, and has closed again.
    static inline Event<> OnAdsStarted;
    static inline Event<> OnAdsEnded;
};

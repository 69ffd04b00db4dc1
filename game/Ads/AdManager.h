#pragma once

#include "engine/Core/Event.h"
#include "game/Ads/AdPlacement.h"
#include "game/Ads/AdPlacements.h"
#include "game/Ads/AdvertisementResult.h"
#include "game/Game.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <map>

class AFKHandler;
class DidomiController;
class ForceInterstitialController;
class IAdProvider;
class IStorage;
class OfferwallController;

/// Shows adverts and checks their limits. Callers ask first whether a placement is available, and pay the reward
/// themselves:
///
///     if (Game::AdManager()->IsPlacementReadyAndAvailable(AdPlacements::Store))
///         Game::AdManager()->ShowRewardedVideo(AdPlacements::Store, onResult, true);
class AdManager : public Referable, public Disposable {
public:
    static constexpr const char* LogChannel = "AdManager";
    static constexpr const char* GlobalPlacementName = "global";
    static constexpr const char* DefaultInterstitialPlacementId = "DefaultInterstitial";
    static constexpr const char* DefaultRewardedVideoPlacementId = "DefaultRewardedVideo";
    using Callback = std::function<void(AdvertisementResult)>;

    struct Config : ConfigBase {
        struct SegmentConfig {
            std::vector<std::string> Segments;
            int MaxPerDay = AdPlacement::PlacementConfig::Unlimited;  ///< for all rewarded videos together
            std::vector<AdPlacement::PlacementConfig> Placements;     ///< all others keep their configuration
            RECORD(SegmentConfig, Segments, MaxPerDay, Placements)
        };

        std::vector<SegmentConfig> Configs;  ///< the first one with the player's segment, else the one with "Default"
        int ExitStorePopupCooldownMinutes = 5;
        float CooldownInSecondsBetweenViews = 60;
        float RewardVideoLoadWaitCooldownSeconds = 0;

        RECORD_OF(Config, ConfigBase, Configs, ExitStorePopupCooldownMinutes, CooldownInSecondsBetweenViews,
                  RewardVideoLoadWaitCooldownSeconds)
    };

    /// An ad manager without placements, which shows nothing.
    AdManager();
    AdManager(IStorage& storage, GameBalance& gameBalance, const ITimeManager& time,
              const PlayerSegmentationManager& segments, DidomiController& consent);
    ~AdManager() override;

    void Init();
    /// Called at the end of the scene and before a reload. Ends the advert on the screen.
    void Dispose() override;
    /// Destroys the provider and the offerwall, which outlive a reload.
    static void EndProcess();

    /// Must be true before a rewarded video is offered or shown.
    virtual bool IsPlacementReadyAndAvailable(std::string_view name) const;
    /// Whether the player meets the placement's lock type.
    static bool IsAvailable(const AdPlacement& placement);
    /// The reward of the next rewarded video there.
    virtual int GetReward(std::string_view name) const;
    /// The time until the placement can be shown again.
    TimeSpan GetCooldownTimeLeft(std::string_view name) const;
    /// The full length of the cooldown, at least one day.
    TimeSpan GetCooldownTime(std::string_view name) const;
    /// Null when there is none.
    virtual AdPlacement* GetPlacement(std::string_view name) const;
    /// The callback may be called during this call or when the video has closed. It may be empty, and isn't called for
    /// an unknown placement.
    virtual void ShowRewardedVideo(std::string_view placementId, Callback callback,
                                   bool shouldShowUnavailableAdsPopup = true);
    /// An advert is on the screen, and its result hasn't come yet.
    bool IsShowing() const { return _isShowing; }
    /// Reports a watched video to analytics, with its reward if that is a number.
    void SendRewardedAd(std::string_view placementName, int reward) const;

    /// Whether interstitials are enabled for the player, at this placement or at any.
    virtual bool IsInterstitialEnabled(std::string_view placementId = "") const;
    /// Whether an interstitial can be shown there now.
    virtual bool IsCanShowInterstitial(std::string_view placementId, bool isIncreaseShowRequests);
    /// Shows an interstitial if one is due. The offer to remove adverts may follow.
    virtual void ShowInterstitial(std::string_view placementId, Callback callback = {},
                                  bool isNeedToShowNoAdsPopup = true, bool isIncreaseShowRequests = true);
    AdPlacement* GetInterstitialPlacement(std::string_view name) const;

    static ::OfferwallController& OfferwallController();
    void SetUserConsent(bool hasAcceptedPersonalizedAds);

    /// An advert has opened or closed.
    static inline Event<> OnAdsStarted;
    static inline Event<> OnAdsEnded;

private:
    using Placements = std::map<std::string, std::unique_ptr<AdPlacement>, std::less<>>;

    static IAdProvider& Provider();
    void ApplySegmentConfig();
    void ConnectProvider();
    void OnApplicationFocusChanged(bool hasFocus);
    bool HasGlobalViewsLeft() const;
    void BlockInput();
    void UnblockInput(AdvertisementResult result);

    void CreateInterstitialPlacements(IStorage& storage);
    void OnGameStateChanged(GameState state);
    void OnUserBecameAfk();

    const Config* _config = nullptr;
    const struct InterstitialAdsConfig* _interstitialAdsConfig = nullptr;
    const ITimeManager* _time = nullptr;
    const PlayerSegmentationManager* _segments = nullptr;
    DidomiController* _didomiController = nullptr;
    Placements _placements;
    Placements _interstitialPlacements;
    std::shared_ptr<AdPlacement::PlacementState> _globalState;
    std::unique_ptr<ForceInterstitialController> _forceInterstitialController;
    Own<AFKHandler> _afkHandler;
    int _maxPerDay = AdPlacement::PlacementConfig::Unlimited;
    bool _initialized = false;
    bool _hasConsent = false;
    bool _isShowing = false;
};

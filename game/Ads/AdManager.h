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

/// The one way to advertising. It keeps the caps; callers ask first, and pay the reward themselves:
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
            int MaxPerDay = AdPlacement::PlacementConfig::Unlimited;  ///< of all films together
            std::vector<AdPlacement::PlacementConfig> Placements;     ///< the others stay as they were
            RECORD(SegmentConfig, Segments, MaxPerDay, Placements)
        };

        std::vector<SegmentConfig> Configs;  ///< the first that names the player's segment, or else "Default"
        int ExitStorePopupCooldownMinutes = 5;
        float CooldownInSecondsBetweenViews = 60;
        float RewardVideoLoadWaitCooldownSeconds = 0;

        RECORD_OF(Config, ConfigBase, Configs, ExitStorePopupCooldownMinutes, CooldownInSecondsBetweenViews,
                  RewardVideoLoadWaitCooldownSeconds)
    };

    /// One without placements, which has nothing to show.
    AdManager();
    AdManager(IStorage& storage, GameBalance& gameBalance, const ITimeManager& time,
              const PlayerSegmentationManager& segments, DidomiController& consent);
    ~AdManager() override;

    void Init();
    /// At the end of the scene and before a reload. Whatever is on the screen is forgotten.
    void Dispose() override;
    /// Provider and offerwall outlive a reload; this lets them go, as the end of the program would.
    static void EndProcess();

    /// The one question before a film is offered or shown.
    virtual bool IsPlacementReadyAndAvailable(std::string_view name) const;
    /// Whether the player has come far enough for its lock.
    static bool IsAvailable(const AdPlacement& placement);
    /// What the next film there pays.
    virtual int GetReward(std::string_view name) const;
    /// Until it may be shown again.
    TimeSpan GetCooldownTimeLeft(std::string_view name) const;
    /// The whole length of that wait: at least a day.
    TimeSpan GetCooldownTime(std::string_view name) const;
    /// Null when there is none.
    virtual AdPlacement* GetPlacement(std::string_view name) const;
    /// The callback may come inside the call, or when the film has closed; it may be empty.
    virtual void ShowRewardedVideo(std::string_view placementId, Callback callback,
                                   bool shouldShowUnavailableAdsPopup = true);
    /// Tells analytics of a film that was watched, and of what it paid where that is a number.
    void SendRewardedAd(std::string_view placementName, int reward) const;

    /// Whether this player gets adverts that nobody has asked for: there, or anywhere.
    virtual bool IsInterstitialEnabled(std::string_view placementId = "") const;
    /// Whether one is due there now.
    virtual bool IsCanShowInterstitial(std::string_view placementId, bool isIncreaseShowRequests);
    /// Shows one if it is due; the offer to be rid of them may follow.
    virtual void ShowInterstitial(std::string_view placementId, Callback callback = {},
                                  bool isNeedToShowNoAdsPopup = true, bool isIncreaseShowRequests = true);
    AdPlacement* GetInterstitialPlacement(std::string_view name) const;

    static ::OfferwallController& OfferwallController();
    void SetUserConsent(bool hasAcceptedPersonalizedAds);

    /// Something fills the screen, and has closed again.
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
    bool _isShowing = false;  ///< an advert, until it has been answered
};

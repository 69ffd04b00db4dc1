#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>
#include <vector>

/// When one place may show an advert that nobody has asked for.
struct InterstitialConfig {
    std::string placementId;
    int frequency = 0;                    ///< every n-th request; below 0 each, 0 none
    int maxPerSession = 0;                ///< below 0 without a cap
    float ActivationCooldownHours = 168;  ///< after the installation
    float CooldownMinutes = 0;

    bool IsEnabled() const { return frequency != 0 && maxPerSession != 0; }

    RECORD(InterstitialConfig, placementId, frequency, maxPerSession, ActivationCooldownHours, CooldownMinutes)
};

/// Without rows from the studio there are no interstitials.
struct InterstitialAdsConfig : ConfigBase, IInitializable {
    static constexpr const char* LogChannel = "InterstitialAdsConfig";

    std::vector<InterstitialConfig> InterstitialConfigs;
    int SecondsToDetectUserAsAFK = 300;  ///< 0 or less: never

    /// Of two rows for one place, the first stays.
    void Initialize() override;
    /// Null when there is none.
    const InterstitialConfig* Find(std::string_view placementId) const;
    /// The same, and then it is logged.
    const InterstitialConfig* GetPlacementConfig(std::string_view placementId) const;

    RECORD_OF(InterstitialAdsConfig, ConfigBase, InterstitialConfigs, SecondsToDetectUserAsAFK)
};

struct AdManagerConfig : ConfigBase {
    static constexpr const char* Key = "ads_manager_config";

    int forceInterstitialAfterRewardQuantity = 3;

    RECORD_OF(AdManagerConfig, ConfigBase, forceInterstitialAfterRewardQuantity)
};

#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>
#include <vector>

/// The limits of one interstitial placement.
struct InterstitialConfig {
    std::string placementId;
    int frequency = 0;                    ///< every n-th request; below 0 every request, 0 none
    int maxPerSession = 0;                ///< below 0 without a limit
    float ActivationCooldownHours = 168;  ///< after the installation
    float CooldownMinutes = 0;

    bool IsEnabled() const { return frequency != 0 && maxPerSession != 0; }

    RECORD(InterstitialConfig, placementId, frequency, maxPerSession, ActivationCooldownHours, CooldownMinutes)
};

/// Without published rows there are no interstitials.
struct InterstitialAdsConfig : ConfigBase, IInitializable {
    static constexpr const char* LogChannel = "InterstitialAdsConfig";

    std::vector<InterstitialConfig> InterstitialConfigs;
    int SecondsToDetectUserAsAFK = 300;  ///< 0 or less disables the check

    /// If two rows name the same placement, the first one counts.
    void Initialize() override;
    /// Null when there is none.
    const InterstitialConfig* Find(std::string_view placementId) const;
    /// The same, with a line in the log when there is none.
    const InterstitialConfig* GetPlacementConfig(std::string_view placementId) const;

    RECORD_OF(InterstitialAdsConfig, ConfigBase, InterstitialConfigs, SecondsToDetectUserAsAFK)
};

struct AdManagerConfig : ConfigBase {
    static constexpr const char* Key = "ads_manager_config";

    int forceInterstitialAfterRewardQuantity = 3;

    RECORD_OF(AdManagerConfig, ConfigBase, forceInterstitialAfterRewardQuantity)
};

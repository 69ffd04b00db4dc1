#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>
#include <vector>

/// A feature that a published configuration can switch off.
struct Feature {
    static constexpr const char* BlindDate = "blind_date";
    static constexpr const char* VipDailies = "vip_dailies";
    static constexpr const char* InterstitialInsteadOfVideoFeature = "interstitial_instead_video_ads";
    static constexpr const char* CharacterSelectionAnimation = "character_selection_animation";
    static constexpr const char* PurchaseAnalyticsForUA = "purchase_analytics_for_ua";
    static constexpr const char* DidomiTCF = "didomi_tcf";

    std::string Name;
    bool Enabled = false;

    RECORD(Feature, Name, Enabled)
};

/// The features that are switched on. A published list replaces the packaged one completely.
struct FeaturesConfig : ConfigBase {
    static constexpr const char* LogChannel = "FeaturesConfig";

    std::vector<Feature> Features;

    static FeaturesConfig CreateDefault();
    /// An unknown feature is off, with a line in the log.
    bool IsEnabled(std::string_view name) const;
    /// Null when the feature isn't in the list.
    const Feature* TryGetFeature(std::string_view name) const;

    RECORD_OF(FeaturesConfig, ConfigBase, Features)
};

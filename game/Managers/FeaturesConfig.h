#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>
#include <vector>

/// A part of the game that can be switched off from outside.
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

/// Which features are on. A list from outside replaces the built-in one as a whole.
struct FeaturesConfig : ConfigBase {
    static constexpr const char* LogChannel = "FeaturesConfig";

    std::vector<Feature> Features;

    static FeaturesConfig CreateDefault();
    /// An unknown feature is off, and logged.
    bool IsEnabled(std::string_view name) const;
    /// Null when the list doesn't have it.
    const Feature* TryGetFeature(std::string_view name) const;

    RECORD_OF(FeaturesConfig, ConfigBase, Features)
};

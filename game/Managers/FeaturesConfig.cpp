/*
 * Switches features on or off by name: `IsEnabled` reads the flag of the entry that
 * `TryGetFeature` finds in the list.
 */
#include "game/Managers/FeaturesConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>
#include <fmt/format.h>

static const ConfigRecord<FeaturesConfig> featuresRecord("features", "Settings/BalanceConfig", "Features");

FeaturesConfig FeaturesConfig::CreateDefault() {
    FeaturesConfig config;
    // `DidomiTCF` is listed although it is off, so that asking for it logs no error.
    config.Features = {{Feature::BlindDate, true},
                       {Feature::VipDailies, true},
                       {Feature::InterstitialInsteadOfVideoFeature, true},
                       {Feature::CharacterSelectionAnimation, true},
                       {Feature::PurchaseAnalyticsForUA, true},
                       {Feature::DidomiTCF, false}};
    return config;
}

bool FeaturesConfig::IsEnabled(std::string_view name) const {
    if (const Feature* feature = TryGetFeature(name)) return feature->Enabled;
    Tirvo::LogError(fmt::format("Incorrect feature name: '{}', or it not presented in config", name), LogChannel);
    return false;
}

const Feature* FeaturesConfig::TryGetFeature(std::string_view name) const {
    // The match is exact, and the first of two equal names wins. The pointer leads into `Features`
    // and is valid only while that list is unchanged.
    const auto feature = std::ranges::find(Features, name, &Feature::Name);
    return feature == Features.end() ? nullptr : &*feature;
}

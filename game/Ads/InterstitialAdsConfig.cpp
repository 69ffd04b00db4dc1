/*
 * Finds the limits of an interstitial placement by its id and removes rows that name a placement
 * twice. `Find` suits callers for whom a missing row is normal, while `GetPlacementConfig` also
 * logs it.
 */
#include "game/Ads/InterstitialAdsConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>
#include <fmt/format.h>
#include <set>

static const ConfigRecord<InterstitialAdsConfig> interstitialAdsRecord("interstitial_ads_config",
                                                                       "Settings/BalanceConfig",
                                                                       "InterstitialAdsConfig");
static const ConfigRecord<AdManagerConfig> managerRecord(AdManagerConfig::Key, "Settings/BalanceConfig",
                                                         "AdManagerConfig");

void InterstitialAdsConfig::Initialize() {
    std::set<std::string> seen;
    std::erase_if(InterstitialConfigs, [&seen](const InterstitialConfig& row) {
        // `insert` reports false for an id that is already in the set. Of the rows A, B, A the
        // last is logged and removed, and the order of the others stays.
        const bool isSecond = !seen.insert(row.placementId).second;
        if (isSecond) Tirvo::LogError("Same placement config!", LogChannel);
        return isSecond;
    });
}

const InterstitialConfig* InterstitialAdsConfig::Find(std::string_view placementId) const {
    const auto row = std::ranges::find(InterstitialConfigs, placementId, &InterstitialConfig::placementId);
    // Points into the vector, so it must not be kept across a change of the rows.
    return row == InterstitialConfigs.end() ? nullptr : &*row;
}

const InterstitialConfig* InterstitialAdsConfig::GetPlacementConfig(std::string_view placementId) const {
    const InterstitialConfig* row = Find(placementId);
    if (!row) Tirvo::LogError(fmt::format("Can't find config with placement id: {}!", placementId), LogChannel);
    return row;
}

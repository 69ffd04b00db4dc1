/*
 * Registers the blur settings and looks them up by id, with one default entry for ids that are
 * empty or match nothing.
 */
#include "game/Assets/Blur/BlurConfig.h"

#include "game/Extensions/CollectionExtensions.h"
#include "game/Extensions/StringExtensions.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>
#include <set>

static const ConfigRecord<BlurConfig> blurRecord("blur_config", "Settings/BlurConfigAsset", "blurConfig");

const BlurPlacementConfig& BlurConfig::GetConfig(std::string_view id) const {
    if (id.empty() || EqualsIgnoreCase(id, BlurConfigIds::Default)) return defaultBlurPlacementConfig;
    // Unlike the test for the default's name, this comparison is case-sensitive.
    if (const auto* found = TryGetFirst(blurPlacementConfigs, [=](const auto& one) { return one.id == id; }))
        return *found;
    Tirvo::LogError(fmt::format("Can't find blur config with id: <{}>! Used default.", id), LogChannel);
    return defaultBlurPlacementConfig;
}

void BlurConfig::Initialize() {
    // The views point into the ids of the list, which must not change during the loop. A duplicate
    // is logged but stays in the list.
    std::set<std::string_view> known;
    for (const auto& one : blurPlacementConfigs)
        if (!known.insert(one.id).second)
            Tirvo::LogError(fmt::format("Found duplicate of blur config with id: <{}>. Fix config!", one.id));
}

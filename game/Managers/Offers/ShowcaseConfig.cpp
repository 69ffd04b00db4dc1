/*
 * Ties the showcase's configuration to its key and finds a page by its id.
 */
#include "game/Managers/Offers/ShowcaseConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

static const ConfigRecord<ShowcaseConfig> showcaseRecord("showcase_config", "Settings/BalanceConfig", "ShowcaseConfig");

const ShowcaseTabConfig* ShowcaseConfig::TryFindTabConfig(std::string_view id) const {
    const auto found = std::ranges::find(tabsList, id, &ShowcaseTabConfig::id);
    // The pointer leads into `tabsList` and is valid only while that list doesn't change.
    return found == tabsList.end() ? nullptr : &*found;
}

#pragma once

#include "engine/Core/Record.h"
#include "game/AssetBundles/ContentMessage.h"

/// Why content can't be had, as far as the player can do something about it.
enum class BundlesLoadingError { None = 0, Network = 1, DiskStorage = 2, MissingContent = 3, Unknown = 4 };
DESCRIBE_ENUM(BundlesLoadingError, None, Network, DiskStorage, MissingContent, Unknown)

namespace Bundles {

/// Tells the player. Done when he has closed it; trying again is up to whoever asked.
Task<> ShowBundlesErrorPopup(BundlesLoadingError error, bool retry);

}  // namespace Bundles

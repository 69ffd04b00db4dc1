#pragma once

#include "engine/Core/Record.h"
#include "game/AssetBundles/ContentMessage.h"

/// The kinds of content errors that the player sees as different popups.
enum class BundlesLoadingError { None = 0, Network = 1, DiskStorage = 2, MissingContent = 3, Unknown = 4 };
DESCRIBE_ENUM(BundlesLoadingError, None, Network, DiskStorage, MissingContent, Unknown)

namespace Bundles {

/// Shows the error and ends when the player has closed the popup. The caller decides whether to try again.
Task<> ShowBundlesErrorPopup(BundlesLoadingError error, bool retry);

}  // namespace Bundles

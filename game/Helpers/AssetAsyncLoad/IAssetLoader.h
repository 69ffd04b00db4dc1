#pragma once

#include "engine/Core/Event.h"
#include "game/AssetBundles/LoadingState.h"

#include <string>

/// Loads photos or voice messages by their id, and reports the state of each one.
template <class T>
struct IAssetLoader : Referable {
    /// The asset is null until it is ready.
    Event<const std::string&, LoadingState, const T&> OnAssetLoadingStateChanged;
    /// The event may be raised before this returns.
    virtual void Request(const std::string& assetId) = 0;
};

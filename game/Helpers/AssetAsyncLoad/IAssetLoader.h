#pragma once

#include "engine/Core/Event.h"
#include "game/AssetBundles/LoadingState.h"

#include <string>

/// Brings photos or voices by their id, and tells everybody how far each one is.
template <class T>
struct IAssetLoader : Referable {
    /// The asset is there only once it is ready.
    Event<const std::string&, LoadingState, const T&> OnAssetLoadingStateChanged;
    /// The answer may come before this returns.
    virtual void Request(const std::string& assetId) = 0;
};

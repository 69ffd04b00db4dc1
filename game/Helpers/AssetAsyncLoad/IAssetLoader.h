#pragma once

#include "engine/Core/Event.h"

#include <string>

enum class LoadingState { None = 0, Loading = 1, Ready = 2, Error = 3 };

/// Brings photos or voices by their id, and tells everybody how far each one is.
template <class T>
struct IAssetLoader : Referable {
    /// The asset is there only once it is ready.
    Event<const std::string&, LoadingState, const T&> OnAssetLoadingStateChanged;
    /// The answer may come before this returns.
    virtual void Request(const std::string& assetId) = 0;
};

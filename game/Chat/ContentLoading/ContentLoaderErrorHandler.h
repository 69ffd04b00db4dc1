#pragma once

#include "game/AssetBundles/Bundles.h"

/// Reports a failed load in the log and in a popup.
class ContentLoaderErrorHandler {
public:
    /// Also finds the reason in nested errors.
    static BundlesLoadingError LogException(const std::exception_ptr& exception);
    /// Done when the player has closed the popup; at once for `None`.
    static Task<> HandleErrorPopup(BundlesLoadingError errorType);
    /// Also for content that is missing without an exception.
    static Task<> HandleExceptionPopup(std::exception_ptr loadException, bool isSuccessfullyLoaded);
};

#pragma once

#include "game/AssetBundles/Bundles.h"

/// Turns a failed load into a line of the log and a popup.
class ContentLoaderErrorHandler {
public:
    /// Finds the reason also inside of other errors.
    static BundlesLoadingError LogException(const std::exception_ptr& exception);
    /// Done when the player has closed the popup; at once for `None`.
    static Task<> HandleErrorPopup(BundlesLoadingError errorType);
    /// Also for content that didn't come without anybody knowing why.
    static Task<> HandleExceptionPopup(std::exception_ptr loadException, bool isSuccessfullyLoaded);
};

#include "game/Chat/ContentLoading/ContentLoaderErrorHandler.h"

#include "game/AssetBundles/ContentExceptions.h"
#include "game/Protocol/NetworkException.h"
#include "game/Utils/Tirvo.h"

static BundlesLoadingError KindOf(const std::exception& error) {
    if (dynamic_cast<const NetworkException*>(&error)) return BundlesLoadingError::Network;
    if (dynamic_cast<const NoDiskSpaceException*>(&error)) return BundlesLoadingError::DiskStorage;
    if (dynamic_cast<const MissingContentException*>(&error)) return BundlesLoadingError::MissingContent;
    try {
        std::rethrow_if_nested(error);
    } catch (const std::exception& inner) {
        return KindOf(inner);
    } catch (...) {
    }
    return BundlesLoadingError::Unknown;
}

BundlesLoadingError ContentLoaderErrorHandler::LogException(const std::exception_ptr& exception) {
    BundlesLoadingError kind = BundlesLoadingError::Unknown;
    try {
        std::rethrow_exception(exception);
    } catch (const std::exception& error) {
        kind = KindOf(error);
    } catch (...) {
    }
    const char* begin =
        kind == BundlesLoadingError::Unknown ? "[Bundle Manager] Unknown exception loading bundles, message: " : "";
    Tirvo::LogError(begin + Describe(exception), "ChatContentLoader");
    return kind;
}

Task<> ContentLoaderErrorHandler::HandleErrorPopup(BundlesLoadingError errorType) {
    if (errorType != BundlesLoadingError::None) co_await Bundles::ShowBundlesErrorPopup(errorType, false);
}

Task<> ContentLoaderErrorHandler::HandleExceptionPopup(std::exception_ptr loadException, bool isSuccessfullyLoaded) {
    if (loadException) return HandleErrorPopup(LogException(loadException));
    return HandleErrorPopup(isSuccessfullyLoaded ? BundlesLoadingError::None : BundlesLoadingError::Unknown);
}

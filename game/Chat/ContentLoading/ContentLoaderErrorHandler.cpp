/*
 * Reduces an exception to a kind of error for the popup and a message for the log.
 * `HandleExceptionPopup` logs first and then returns the popup's task; `ReasonOf` does the sorting
 * by walking down nested errors.
 */
#include "game/Chat/ContentLoading/ContentLoaderErrorHandler.h"

#include "game/AssetBundles/ContentExceptions.h"
#include "game/Protocol/NetworkException.h"
#include "game/Utils/Tirvo.h"

namespace {

struct Reason {
    BundlesLoadingError Kind = BundlesLoadingError::Unknown;
    std::string Message;  ///< for the log
};

}  // namespace

/// `exception` is `outer`, or an error nested in it.
static Reason ReasonOf(const std::exception_ptr& exception, const std::exception_ptr& outer) {
    using enum BundlesLoadingError;
    // Rethrowing gives access to the type. The known types must be caught before
    // `std::nested_exception`, as a thrown error can be both. A disk error wrapped in a general
    // one is found by the recursion and gives `DiskStorage`, described from the outer error.
    try {
        std::rethrow_exception(exception);
    } catch (const NetworkException& error) {
        return {Network, error.description};
    } catch (const NoDiskSpaceException&) {
        return {DiskStorage, Describe(outer)};
    } catch (const MissingContentException&) {
        return {MissingContent, Describe(outer)};
    } catch (const std::nested_exception& error) {
        if (error.nested_ptr()) return ReasonOf(error.nested_ptr(), outer);
    } catch (...) {
    }
    // After a recursion `exception` is the innermost error, so the message describes that one and
    // not the wrapper.
    return {Unknown, "[Bundle Manager] Unknown exception loading bundles, message: " + Describe(exception)};
}

BundlesLoadingError ContentLoaderErrorHandler::LogException(const std::exception_ptr& exception) {
    const Reason reason = ReasonOf(exception, exception);
    if (!reason.Message.empty()) Tirvo::LogError(reason.Message, "ChatContentLoader");
    return reason.Kind;
}

Task<> ContentLoaderErrorHandler::HandleErrorPopup(BundlesLoadingError errorType) {
    if (errorType != BundlesLoadingError::None) co_await Bundles::ShowBundlesErrorPopup(errorType, false);
}

Task<> ContentLoaderErrorHandler::HandleExceptionPopup(std::exception_ptr loadException, bool isSuccessfullyLoaded) {
    // An exception outweighs `isSuccessfullyLoaded`.
    if (loadException) return HandleErrorPopup(LogException(loadException));
    return HandleErrorPopup(isSuccessfullyLoaded ? BundlesLoadingError::None : BundlesLoadingError::Unknown);
}

/*
 * Puts an error and those nested inside it into one line, outermost first, for the log.
 */
#include "engine/Core/Error.h"

#include "engine/Core/Log.h"

std::string Describe(const std::exception_ptr& error) {
    if (!error) return "no error";
    try {
        std::rethrow_exception(error);
    } catch (const std::exception& e) {
        // std::throw_with_nested throws an object that also derives from std::nested_exception,
        // which this cast finds.
        const auto* nested = dynamic_cast<const std::nested_exception*>(&e);
        if (!nested || !nested->nested_ptr()) return e.what();
        return std::string(e.what()) + ": " + Describe(nested->nested_ptr());
    } catch (...) {
        return "an error of an unknown kind";
    }
}

void ReportEscaped(std::string_view where, const std::exception_ptr& error) {
    Log::Error("Engine", "{}: {}", where, Describe(error));
}

/*
 * Prints log lines to stderr and passes them to listeners on the calling thread. The mutex guards
 * the listeners and their counter, while the print level is atomic and needs no lock.
 */
#include "engine/Core/Log.h"

#include <atomic>
#include <cstdio>
#include <map>
#include <mutex>
#include <utility>

namespace {

std::mutex mutex;
using ListenerMap = std::map<int, std::function<void(const LogLine&)>>;

/// Never destroyed: workers end with the process, and may log until then.
ListenerMap& Listeners() {
    static auto* const listeners = new ListenerMap;
    return *listeners;
}

int lastListener = 0;
std::atomic<LogLevel> printedFrom = LogLevel::Info;

const char* Prefix(LogLevel level) {
    switch (level) {
        case LogLevel::Warning:
            return "warning: ";
        case LogLevel::Error:
            return "error: ";
        default:
            return "";
    }
}

}  // namespace

void Log::Write(LogLevel level, std::string_view channel, std::string_view text) {
    const LogLine line{level, std::string(channel), std::string(text)};
    if (level >= printedFrom) fmt::print(stderr, "[{}] {}{}\n", channel, Prefix(level), text);

    ListenerMap heard;
    {
        std::lock_guard lock(mutex);
        // The listeners are called on a copy, after the lock is released, so that they may log,
        // listen or remove themselves without a deadlock. In return, a listener may still be
        // called shortly after its removal, if another thread had copied the map before.
        heard = Listeners();
    }
    for (const auto& [number, listener] : heard)
        listener(line);
}

int Log::Listen(std::function<void(const LogLine&)> listener) {
    std::lock_guard lock(mutex);
    // Numbers start at 1 and aren't reused after a removal, and the map calls listeners in the
    // order they came.
    Listeners().emplace(++lastListener, std::move(listener));
    return lastListener;
}

void Log::Remove(int listener) {
    std::lock_guard lock(mutex);
    Listeners().erase(listener);
}

void Log::PrintFrom(LogLevel level) {
    printedFrom = level;
}

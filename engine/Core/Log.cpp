#include "engine/Core/Log.h"

#include <atomic>
#include <cstdio>
#include <map>
#include <mutex>

namespace {

std::mutex mutex;
/// Never destroyed: workers end with the process, and may log until then.
std::map<int, std::function<void(const LogLine&)>>& listeners = *new std::map<int, std::function<void(const LogLine&)>>;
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

    std::map<int, std::function<void(const LogLine&)>> heard;
    {
        std::lock_guard lock(mutex);
        heard = listeners;
    }
    for (const auto& [number, listener] : heard)
        listener(line);
}

int Log::Listen(std::function<void(const LogLine&)> listener) {
    std::lock_guard lock(mutex);
    listeners.emplace(++lastListener, std::move(listener));
    return lastListener;
}

void Log::Remove(int listener) {
    std::lock_guard lock(mutex);
    listeners.erase(listener);
}

void Log::PrintFrom(LogLevel level) {
    printedFrom = level;
}

#pragma once

#include <fmt/format.h>
#include <functional>
#include <string>
#include <string_view>

enum class LogLevel { Info, Warning, Error };

struct LogLine {
    LogLevel Level;
    std::string Channel;
    std::string Text;
};

/// The program's log. May be called from every thread.
namespace Log {

void Write(LogLevel level, std::string_view channel, std::string_view text);

template <class... Args>
void Info(std::string_view channel, fmt::format_string<Args...> text, Args&&... args) {
    Write(LogLevel::Info, channel, fmt::format(text, std::forward<Args>(args)...));
}

template <class... Args>
void Warning(std::string_view channel, fmt::format_string<Args...> text, Args&&... args) {
    Write(LogLevel::Warning, channel, fmt::format(text, std::forward<Args>(args)...));
}

template <class... Args>
void Error(std::string_view channel, fmt::format_string<Args...> text, Args&&... args) {
    Write(LogLevel::Error, channel, fmt::format(text, std::forward<Args>(args)...));
}

/// Every line also goes to this listener, on the thread that wrote it, until the returned number is given to `Remove`.
int Listen(std::function<void(const LogLine&)> listener);
void Remove(int listener);

/// Lines below this level are not printed; listeners still hear them.
void PrintFrom(LogLevel level);

}  // namespace Log

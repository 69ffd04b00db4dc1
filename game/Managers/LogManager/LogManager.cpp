/*
 * Appends log lines to a text file, each with its level, local time and channel. InitOnAwake
 * creates the folder, starts listening and writes a start mark; OnRemove stops listening. The file
 * is opened anew for each line, so logging goes on in a new file after Clear. A mutex keeps
 * appending, copying and clearing from overlapping.
 */
#include "game/Managers/LogManager/LogManager.h"

#include "engine/Core/Clock.h"
#include "engine/Core/Files.h"
#include "game/Utils/MyException.h"
#include "services/Services.h"
#include "services/SystemTools.h"

#include <fcntl.h>
#include <unistd.h>

static std::filesystem::path LogFolder() {
    return std::filesystem::path(Services::Device().DataFolder()) / "logs";
}

LogManager::LogManager() : _logPath(LogFolder() / "log.txt") {}

void LogManager::Erase() {
    std::error_code ignored;
    std::filesystem::remove_all(LogFolder(), ignored);
}

/// "2/14/2026 9:05:00 PM", by the device's clock.
static std::string LocalTimeForLog() {
    const Date now = Clock::UtcNow().ToLocal();
    // Turns 24 hours into 12: 0 gives 12, 12 stays 12, and 13 gives 1.
    return fmt::format("{}/{}/{} {}:{:02}:{:02} {}", now.Month(), now.Day(), now.Year(), (now.Hour() + 11) % 12 + 1,
                       now.Minute(), now.Second(), now.Hour() < 12 ? "AM" : "PM");
}

void LogManager::InitOnAwake() {
    std::error_code ignored;
    std::filesystem::create_directories(_logPath.parent_path(), ignored);
    // Drops an earlier listener first, or a second call would make every line appear twice.
    OnRemove();
    _listener = Log::Listen([self = Ref(this)](const LogLine& line) {
        if (self) self->AppendLine(line);
    });
    AppendLine(fmt::format("===LOG_START_TIME {}===", LocalTimeForLog()));
}

void LogManager::OnRemove() {
    // Zero means that there is no listener, so repeated calls do nothing.
    if (_listener) Log::Remove(std::exchange(_listener, 0));
}

bool LogManager::IsLogExist() const {
    std::error_code ignored;
    return std::filesystem::exists(_logPath, ignored);
}

void LogManager::AppendLine(std::string text) {
    text += '\n';
    const std::lock_guard lock(_mutex);
    // O_CREAT makes a missing file but no folder, so after Erase this fails and the line is
    // dropped.
    const int file = open(_logPath.c_str(), O_WRONLY | O_APPEND | O_CREAT | O_CLOEXEC, 0600);
    if (file < 0) return;
    [[maybe_unused]] const ssize_t written = write(file, text.data(), text.size());
    close(file);
}

void LogManager::AppendLine(const LogLine& line) {
    // The level's number is the index, so the names must keep the order of LogLevel.
    static constexpr std::array names{"Log", "Warning", "Error"};
    std::string text = fmt::format("{} - {} - [{}] {}", names.at(static_cast<std::size_t>(line.Level)),
                                   LocalTimeForLog(), line.Channel, line.Text);
    if (line.Level == LogLevel::Error) text += " - stackTrace " + CurrentStack();
    AppendLine(text);
}

void LogManager::CopyToClipboard() const {
    const std::lock_guard lock(_mutex);
    if (const auto text = Files::Read(_logPath)) Services::Clipboard().CopyText(*text);
}

void LogManager::Clear() {
    const std::lock_guard lock(_mutex);
    std::error_code ignored;
    std::filesystem::remove(_logPath, ignored);
}

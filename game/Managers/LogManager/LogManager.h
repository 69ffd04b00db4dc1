#pragma once

#include "engine/Core/Log.h"
#include "engine/Core/Ref.h"

#include <filesystem>
#include <mutex>

/// Copies all log messages into "logs/log.txt" in the game's data folder. Only the testers' scene starts it.
class LogManager : public Referable {
public:
    LogManager();

    /// Removes the folder of the log. Later lines are dropped until the next `InitOnAwake`.
    static void Erase();

    void InitOnAwake();
    void OnRemove();

    bool IsLogExist() const;
    /// Called on any thread. A line that can't be written is dropped: a message about that would be written here, too.
    void AppendLine(std::string text);
    void AppendLine(const LogLine& line);
    void CopyToClipboard() const;
    void Clear();

private:
    const std::filesystem::path _logPath;
    mutable std::mutex _mutex;
    int _listener = 0;
};

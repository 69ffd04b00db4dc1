#pragma once

#include "engine/Core/Json.h"
#include "services/Services.h"

#include <mutex>

/// A file to which one line of JSON is added at a time.
class Diary {
public:
    explicit Diary(std::string file) : _file(std::move(file)) {}
    void Write(Json line);
    /// While this is unknown, the first lines wait in memory; "no" drops them and all later ones.
    void Allow(std::optional<bool> isAllowed);
    /// Removes the file; nothing is written from now on.
    void Erase();

private:
    static constexpr std::size_t MostWaiting = 1000;

    void Flush();

    std::string _file;
    std::mutex _mutex;
    std::optional<bool> _isAllowed = true;
    std::vector<std::string> _waiting;
};

/// A stand-in that only keeps a diary of its calls.
class Diarist {
public:
    explicit Diarist(std::string file) : _diary(std::move(file)) {}
    void Forget() { _diary.Erase(); }
    Diary& GetDiary() { return _diary; }

protected:
    Diary _diary;
};

class LocalAnalytics : public AnalyticsService, public Diarist {
public:
    explicit LocalAnalytics(const std::string& folder) : Diarist(folder + "/analytics.jsonl") {}
    Task<std::string> CheckDependencies() override { co_return "Available"; }
    void LogEvent(std::string_view name, const Parameters& parameters) override;
    void SetUserProperty(std::string_view name, std::string_view value) override;
};

class LocalCrashReporter : public CrashReporter, public Diarist {
public:
    explicit LocalCrashReporter(const std::string& folder) : Diarist(folder + "/crashes.jsonl") {}
    void Log(std::string_view text) override;
    void RecordError(std::string_view text, std::string_view stack) override;
    void SetKey(std::string_view key, std::string_view value) override;
    void SetUserId(std::string_view id) override;
};

class LocalDevice : public Device {
public:
    LocalDevice(std::string folder, std::string appVersion)
        : _folder(std::move(folder)), _appVersion(std::move(appVersion)) {}
    std::string UniqueId() const override;
    std::string SecretId() const override;
    std::string Model() const override;
    std::string SystemName() const override;
    std::string SystemLanguage() const override;
    std::string AppVersion() const override { return _appVersion; }
    std::string DataFolder() const override { return _folder; }
    std::string LaunchReferrer() const override { return ""; }
    bool OpenUrl(const std::string& url) override;

private:
    std::string _folder;
    std::string _appVersion;
    mutable std::string _unsavedId;  ///< while the disk is full
};

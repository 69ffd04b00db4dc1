#pragma once

#include <mutex>

#include "engine/Core/Json.h"
#include "services/Services.h"

/// A file to which one line of JSON is added at a time.
class Diary {
public:
    explicit Diary(std::string file) : _file(std::move(file)) {}
    void Write(Json line);

private:
    std::string _file;
    std::mutex _mutex;
};

class LocalAnalytics : public AnalyticsService {
public:
    explicit LocalAnalytics(const std::string& folder) : _diary(folder + "/analytics.jsonl") {}
    Task<std::string> CheckDependencies() override { co_return "Available"; }
    void LogEvent(std::string_view name, const Parameters& parameters) override;
    void SetUserProperty(std::string_view name, std::string_view value) override;

private:
    Diary _diary;
};

class LocalAttribution : public InstallAttribution {
public:
    explicit LocalAttribution(const std::string& folder) : _diary(folder + "/attribution.jsonl") {}
    void TrackEvent(std::string_view name, const Parameters& parameters) override;
    Task<std::map<std::string, std::string>> GetConversionData() override;

private:
    Diary _diary;
};

class LocalCrashReporter : public CrashReporter {
public:
    explicit LocalCrashReporter(const std::string& folder) : _diary(folder + "/crashes.jsonl") {}
    void Log(std::string_view text) override;
    void RecordError(std::string_view text, std::string_view stack) override;
    void SetKey(std::string_view key, std::string_view value) override;
    void SetUserId(std::string_view id) override;

private:
    Diary _diary;
};

class LocalDevice : public Device {
public:
    LocalDevice(std::string folder, std::string appVersion) : _folder(std::move(folder)), _appVersion(std::move(appVersion)) {}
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
};

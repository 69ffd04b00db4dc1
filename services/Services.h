#pragma once

#include "engine/Core/Task.h"
#include "services/Authentication.h"
#include "services/PreferenceStore.h"
#include "services/RemoteConfiguration.h"
#include "services/Slot.h"

#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

/// Counts the player's actions.
class AnalyticsService {
public:
    using Value = std::variant<std::monostate, std::int64_t, double, std::string>;
    using Parameters = std::vector<std::pair<std::string, Value>>;

    virtual ~AnalyticsService() = default;
    /// "Available", or the reason why not.
    virtual Task<std::string> CheckDependencies() = 0;
    virtual void LogEvent(std::string_view name, const Parameters& parameters) = 0;
    virtual void SetUserProperty(std::string_view name, std::string_view value) = 0;
};

/// Knows how players found the game.
class InstallAttribution {
public:
    using Parameters = std::map<std::string, AnalyticsService::Value>;

    virtual ~InstallAttribution() = default;
    virtual void TrackEvent(std::string_view name, const Parameters& parameters) = 0;
};

/// Reports errors to the studio. May be called from every thread.
class CrashReporter {
public:
    virtual ~CrashReporter() = default;
    virtual void Log(std::string_view text) = 0;
    /// An error after which the game goes on, with its stack.
    virtual void RecordError(std::string_view text, std::string_view stack) = 0;
    virtual void SetKey(std::string_view key, std::string_view value) = 0;
    virtual void SetUserId(std::string_view id) = 0;
};

/// The phone.
class Device {
public:
    virtual ~Device() = default;
    /// Isn't secret: it is sent to analytics, crash reports and support.
    virtual std::string UniqueId() const = 0;
    /// Gives access to the player's account, so it is sent only to the synchronisation.
    virtual std::string SecretId() const = 0;
    virtual std::string Model() const = 0;
    virtual std::string SystemName() const = 0;
    /// The English name of the language: "English", "ChineseTraditional".
    virtual std::string SystemLanguage() const = 0;
    virtual std::string AppVersion() const = 0;
    /// False while the phone reports that it is offline.
    virtual bool HasNetwork() const { return true; }
    /// Where the game may keep its files.
    virtual std::string DataFolder() const = 0;
    /// What started the app; only some phones say so.
    virtual std::string LaunchReferrer() const = 0;
    /// Only pages, mails and the store; false for anything else.
    virtual bool OpenUrl(const std::string& url) = 0;
};

/// The services in use. The stand-ins of this machine write each call as a line of JSON into a folder, where it can be
/// read.
namespace Services {

void UseLocal(const std::string& folder, const std::string& appVersion);

inline AnalyticsService& Analytics() {
    return Get<AnalyticsService>();
}
inline InstallAttribution& Attribution() {
    return Get<InstallAttribution>();
}
inline CrashReporter& Crashes() {
    return Get<CrashReporter>();
}
inline RemoteConfiguration& RemoteConfig() {
    return Get<RemoteConfiguration>();
}
inline ::Device& Device() {
    return Get<::Device>();
}
inline PreferenceStore& Preferences() {
    return Get<PreferenceStore>();
}
KVODAuthentication& GoogleGames();
KVODAuthentication& Facebook();

}  // namespace Services

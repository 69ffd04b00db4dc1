#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Task.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <map>
#include <memory>
#include <string>
#include <typeinfo>

class ConfigRecordBase;

/// Provides the built-in record of each key.
struct IDefaultValuesProvider {
    using Configs = std::map<std::string, std::shared_ptr<ConfigBase>, std::less<>>;

    virtual ~IDefaultValuesProvider() = default;
    /// Empty before they are collected.
    virtual const Configs& Defaults() const = 0;
    virtual const Configs& CollectDefaults() = 0;
};

/// Chooses for each key between the record that the studio sends and the built-in one. Fetches once, while the game
/// starts.
class RemoteConfigController : public Referable {
public:
    static constexpr const char* LogChannel = "Firebase RemoteConfigController";
    static constexpr TimeSpan PendingFetchMaxTime = TimeSpan::Seconds(5);
    static constexpr const char* LastFetchedAppVersionKey = "remote_config_controller_app_version";

    explicit RemoteConfigController(IDefaultValuesProvider& defaultsProvider) : _defaultsProvider(&defaultsProvider) {}

    /// Without an answer the game uses the values of the last fetch.
    Task<> LoadRemoteConfig();

    /// The text that the studio sends for a key; "" when there is none.
    std::string GetStr(std::string_view key) const;
    /// The record of a key, ready for use; null when there is none. Each call chooses again, so most features use
    /// `GameBalance`.
    template <class T>
    std::shared_ptr<const T> GetObject(std::string_view key) const {
        const auto config = GetObject(key, typeid(T));
        return std::shared_ptr<const T>(config, static_cast<const T*>(config.get()));
    }
    std::shared_ptr<const ConfigBase> GetObject(std::string_view key, const std::type_info& type) const;

private:
    using Config = std::shared_ptr<ConfigBase>;

    TimeSpan GetCacheExpiration() const;
    Task<> FetchCompleted();
    Config TryGetRemoteConfig(const ConfigRecordBase& record) const;
    static Config ChooseConfig(Config defaultConfig, Config remoteConfig, std::string_view key);

    IDefaultValuesProvider* _defaultsProvider;
    TimeSpan _cacheExpiration = TimeSpan::Hours(6);
};

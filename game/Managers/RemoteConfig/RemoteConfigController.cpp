/*
 * Fetches and activates the studio's values once, then builds a record from them on each request.
 * GetObject looks up the registered record, parses the remote text, and chooses between the result
 * and the built-in record. LoadRemoteConfig has to collect the built-in records first, or
 * GetObject has only remote ones to offer. Failures to fetch, activate or parse are logged, and
 * the choice goes on with what is there.
 */
#include "game/Managers/RemoteConfig/RemoteConfigController.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/Utils/Tirvo.h"
#include "services/Services.h"

#include <boost/core/demangle.hpp>
#include <fmt/format.h>

Task<> RemoteConfigController::LoadRemoteConfig() {
    RemoteConfiguration& service = Services::RemoteConfig();
    co_await service.SetFetchTimeout(PendingFetchMaxTime);
    _defaultsProvider->CollectDefaults();
    // The service gets no defaults of its own, so a key that the studio doesn't send reads as ""
    // and leads to the built-in record.
    co_await service.SetDefaults({});
    try {
        co_await service.Fetch(GetCacheExpiration());
    } catch (const std::exception& error) {
        Tirvo::LogError(std::string("Error fetching remote config = ") + error.what(), LogChannel);
    }
    try {
        // Runs after a failed fetch too, as the status tells which reason to log.
        co_await FetchCompleted();
    } catch (const std::exception& error) {
        Tirvo::LogError(std::string("Error activating remote config = ") + error.what() + " ", LogChannel);
    }
}

/// A new version of the game doesn't use the cached values of an older one.
TimeSpan RemoteConfigController::GetCacheExpiration() const {
    const std::string lastFetchedVersion = AppPlayerPrefs::GetString(LastFetchedAppVersionKey, "");
    // Before the first successful fetch the saved version is "", which differs from the app's, so
    // the expiration is zero. With equal versions, cached values serve for 6 hours.
    return lastFetchedVersion == Services::Device().AppVersion() ? _cacheExpiration : TimeSpan{};
}

Task<> RemoteConfigController::FetchCompleted() {
    using enum RemoteConfiguration::FetchStatus;
    switch (Services::RemoteConfig().LastFetchStatus()) {
        case Success:
            co_await Services::RemoteConfig().Activate();
            // Saved only after activation. If that throws, the old version stays and the next
            // start again asks with the expiration chosen for it.
            AppPlayerPrefs::SetString(LastFetchedAppVersionKey, Services::Device().AppVersion());
            break;
        case Throttled:
            Tirvo::LogError("Fetch trottled!", LogChannel);
            break;
        case Error:
            Tirvo::LogError("Fetch failed with error!", LogChannel);
            break;
        case Unknown:
            Tirvo::LogError("Fetch failed for unknown reason!", LogChannel);
            break;
        case None:
        case Pending:
            break;
    }
}

std::string RemoteConfigController::GetStr(std::string_view key) const {
    return Services::RemoteConfig().GetText(key);
}

std::shared_ptr<const ConfigBase> RemoteConfigController::GetObject(std::string_view key,
                                                                    const std::type_info& type) const {
    const ConfigRecordBase* record = ConfigRecordBase::Find(key);
    if (!record) return nullptr;
    // The template overload casts the result to T without a check, so a record of another type
    // must not get through.
    if (record->Type != type) {
        Tirvo::LogError(fmt::format("Error in config operations, trying to get wrong type: {} key:{}",
                                    boost::core::demangle(type.name()), key));
        return nullptr;
    }
    const auto found = _defaultsProvider->Defaults().find(key);
    Config config = ChooseConfig(found == _defaultsProvider->Defaults().end() ? nullptr : found->second,
                                 TryGetRemoteConfig(*record), key);
    // The built-in record is shared between calls, so Initialize can run on the same object
    // repeatedly and has to allow that. A null config skips this.
    if (auto* initializable = dynamic_cast<IInitializable*>(config.get())) initializable->Initialize();
    return config;
}

RemoteConfigController::Config RemoteConfigController::TryGetRemoteConfig(const ConfigRecordBase& record) const {
    const std::string text = GetStr(record.Key);
    // No text is the normal case of a key that isn't sent, so nothing is logged.
    if (text.empty()) return nullptr;
    try {
        return record.Read(ParseJson(text));
    } catch (const Error&) {
        Tirvo::LogError(fmt::format("Cannot deserialize value of key {} to type: {} json:\n{}", record.Key,
                                    boost::core::demangle(record.Type.name()), text),
                        LogChannel);
        return nullptr;
    }
}

RemoteConfigController::Config RemoteConfigController::ChooseConfig(Config defaultConfig, Config remoteConfig,
                                                                    std::string_view key) {
    if (!remoteConfig) return defaultConfig;
    const auto* validation = dynamic_cast<const IValidation*>(remoteConfig.get());
    // A record without IValidation is taken as it is.
    if (validation && !validation->IsValid()) {
        Tirvo::LogError(
            fmt::format("Used local config for <{0}> with type:T, reason: Remote config for {0} is invalid.", key),
            LogChannel);
        return defaultConfig;
    }
    // On equal versions the remote record wins: built-in 3 beats remote 2, but not remote 3.
    // Without a built-in record the version doesn't matter.
    return defaultConfig && defaultConfig->version > remoteConfig->version ? defaultConfig : remoteConfig;
}

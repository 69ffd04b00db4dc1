/*
 * Loads the packaged default of each record that names an asset, and hands out the chosen records
 * by key. `CollectDefaults` builds the defaults from the assets; `GetConfig` asks the remote
 * configuration given to `Initialize` and caches what it gets. Failed asks are remembered too, so
 * asking again doesn't flood the log.
 */
#include "game/Managers/GameBalance.h"

#include "engine/Assets/Resources.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/InactivityTrackerConfig.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Player/PlayerConfigReader.h"
#include "game/Utils/Tirvo.h"

#include <boost/core/demangle.hpp>
#include <fmt/format.h>

static const ConfigRecord<BalanceGeneralVars> general("general_balance_config", "Settings/BalanceConfig",
                                                      "GeneralConfig");
static const ConfigRecord<InactivityTrackerConfig> inactivity("inactivity_tracker_config", "Settings/BalanceConfig",
                                                              "InactivityTrackerConfig");

// Defined here, where `CharacterInfoDB` is a complete type, because both may have to destroy the
// member that owns it.
GameBalance::GameBalance() = default;
GameBalance::~GameBalance() = default;

void GameBalance::InitializeCharacters() {
    // Stored before `Init`, so `Characters` already returns the new object while it loads.
    _characters = MakeOwn<CharacterInfoDB>(*this);
    _characters->Init();
}

void GameBalance::Initialize(const RemoteConfigController& remoteConfig) {
    _remoteConfig = &remoteConfig;
    // An ask that failed before the configuration came may now succeed.
    _failedAsks.clear();
    _playerConfigReader = std::make_shared<const ::PlayerConfigReader>();
}

const GameBalance::Configs& GameBalance::CollectDefaults() {
    if (!_defaults.empty()) return _defaults;
    Configs defaults;
    std::map<std::string_view, Json> assets;
    for (const ConfigRecordBase* record : ConfigRecordBase::All()) {
        if (record->Asset.empty()) continue;
        try {
            Json& asset = assets[record->Asset];
            // Records that share an asset, such as "Settings/BalanceConfig", have it read and
            // parsed once.
            if (asset.is_null()) asset = ParseJson(Resources::ReadText(record->Asset));
            const auto member = asset.find(record->Field);
            // An empty field means the whole asset; a field that the asset lacks is passed on as
            // null.
            const Json* packaged = record->Field.empty() ? &asset : member == asset.end() ? nullptr : &*member;
            defaults[std::string(record->Key)] = record->MakeDefault(packaged);
        } catch (const Error&) {
            std::throw_with_nested(Error(fmt::format("no built-in {} from {}", record->Key, record->Asset)));
        }
    }
    // Stored only when all records succeeded: after an error `_defaults` stays empty and the next
    // call tries again.
    _defaults = std::move(defaults);
    return _defaults;
}

const ConfigBase* GameBalance::GetConfig(std::string_view key, const std::type_info& type) {
    const auto cached = _cachedConfigs.find(key);
    const ConfigBase* known = cached == _cachedConfigs.end() ? nullptr : cached->second.get();
    if (known && typeid(*known) == type) return known;
    const std::string ask = fmt::format("key: {}, type:{}", key, boost::core::demangle(type.name()));
    if (_failedAsks.contains(ask)) return nullptr;
    try {
        if (!_remoteConfig) throw Error("the configuration has not been loaded yet");
        const auto config = _remoteConfig->GetObject(key, type);
        if (!config) throw Error("there is no such record");
        return _cachedConfigs.emplace(key, config).first->second.get();
    } catch (const std::exception& error) {
        _failedAsks.insert(ask);
        Tirvo::LogError(fmt::format("Error while try to get config with {} error:{}", ask, error.what()), LogChannel);
        return nullptr;
    }
}

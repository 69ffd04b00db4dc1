#pragma once

#include "engine/Core/RecordJson.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <memory>
#include <string_view>
#include <typeinfo>
#include <vector>

/// Registers a configuration record: its key, and where its built-in values are packaged. A feature does so once, in
/// the source file of the record:
///
///     static const ConfigRecord<SwipesConfig> record("swipes_config", "Settings/BalanceConfig", "SwipesConfig");
///
/// The built-in record starts from `T::CreateDefault()`, if there is one, and the packaged values replace its members.
/// Without a member the whole file is the record. A record without packaged values exists only if the studio sends it.
class ConfigRecordBase {
public:
    /// All of them, in the order of their keys.
    static const std::vector<const ConfigRecordBase*>& All();
    static const ConfigRecordBase* Find(std::string_view key);

    const std::string_view Key;
    const std::type_info& Type;
    const std::string_view Asset;  ///< "" without built-in values
    const std::string_view Field;

    /// Raise an error that names the member that can't be read.
    virtual std::shared_ptr<ConfigBase> MakeDefault(const Json* packaged) const = 0;
    virtual std::shared_ptr<ConfigBase> Read(const Json& remote) const = 0;

    /// With all members that such a record can have.
    virtual Json Write(const ConfigBase& config) const = 0;

protected:
    ConfigRecordBase(std::string_view key, const std::type_info& type, std::string_view asset, std::string_view field);
    ~ConfigRecordBase() = default;
};

template <class T>
class ConfigRecord final : ConfigRecordBase {
public:
    explicit ConfigRecord(std::string_view key, std::string_view asset = "", std::string_view field = "")
        : ConfigRecordBase(key, typeid(T), asset, field) {}

private:
    std::shared_ptr<ConfigBase> MakeDefault(const Json* packaged) const override {
        auto record = std::make_shared<T>();
        if constexpr (requires { T::CreateDefault(); }) *record = T::CreateDefault();
        if (packaged) FromJson(*packaged, *record);
        return record;
    }
    std::shared_ptr<ConfigBase> Read(const Json& remote) const override {
        return std::make_shared<T>(FromJson<T>(remote));
    }
    Json Write(const ConfigBase& config) const override { return ToJson(static_cast<const T&>(config)); }
};

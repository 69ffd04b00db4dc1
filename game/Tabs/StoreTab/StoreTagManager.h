#pragma once

#include "engine/Core/Ref.h"
#include "game/Managers/Localization/LocPair.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

class Object;
class StoreTag;

struct StoreTagConfig {
    enum class Look { SaleBadge = 0, HeartBadge = 1 };
    DESCRIBE_NESTED_ENUM(Look, SaleBadge, HeartBadge)

    std::string id;
    Look prefabType = Look::SaleBadge;
    std::string labelText;  ///< a localization key
    std::string labelColor;
    std::string backgroundColor;

    RECORD(StoreTagConfig, id, prefabType, labelText, labelColor, backgroundColor)
};

struct StoreTagsConfig : ConfigBase {
    std::vector<StoreTagConfig> items;

    RECORD_OF(StoreTagsConfig, ConfigBase, items)
};

/// Creates the tags of the store's tiles.
class StoreTagManager : public Referable {
public:
    static constexpr const char* LogChannel = "StoreTagManager";

    explicit StoreTagManager(const StoreTagsConfig& config) : _config(config) {}

    /// Both return null, with a line in the log, for a tag that isn't configured.
    const StoreTagConfig* TryFindTagConfig(const std::string& tagId) const;
    StoreTag* TryCreateTag(const std::string& tagId, Object& parent, const std::vector<LocPair>& locPairs = {}) const;

private:
    const StoreTagsConfig& _config;
};

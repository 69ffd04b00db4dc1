/*
 * Finds tags by id in the configuration and builds them from templates. Creation goes through the
 * same lookup, chooses the template by the name of the configured look, and then fills in the
 * localized text and the colours. When it returns null, nothing has been added to the parent.
 */
#include "game/Tabs/StoreTab/StoreTagManager.h"

#include "engine/Scene/Template.h"
#include "game/Extensions/ColorExtension.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Tabs/StoreTab/StoreTag.h"
#include "game/Utils/Tirvo.h"

static const ConfigRecord<StoreTagsConfig> storeTagsRecord("store_tags_config", "Settings/BalanceConfig",
                                                           "StoreTagsConfig");

const StoreTagConfig* StoreTagManager::TryFindTagConfig(const std::string& tagId) const {
    // If an id is repeated, the first entry wins. The result points into the configuration's own
    // list, so it must not be kept past a change of that list.
    const auto found = std::ranges::find(_config.items, tagId, &StoreTagConfig::id);
    if (found != _config.items.end()) return &*found;
    Tirvo::LogError(
        _config.items.empty() ? "Tags config is null or empty" : "Tag with id not found in config, id = " + tagId,
        LogChannel);
    return nullptr;
}

StoreTag* StoreTagManager::TryCreateTag(const std::string& tagId, Object& parent,
                                        const std::vector<LocPair>& locPairs) const {
    const StoreTagConfig* config = TryFindTagConfig(tagId);
    if (!config) return nullptr;
    const std::string look = NameOf(config->prefabType);
    // A number outside the enum, such as 2, has an empty name and would leave a template path
    // without a file name.
    if (look.empty()) {
        Tirvo::LogError(fmt::format("There is no tag of the look {}", static_cast<int>(config->prefabType)));
        return nullptr;
    }
    auto& tag = Template::Create<StoreTag>("Prefabs/Store/" + look, &parent);
    // The fallback colours are white for the text and opaque red for the background.
    tag.Init(Localize(config->labelText, locPairs), ParseHtmlColor(config->labelColor, Color::White),
             ParseHtmlColor(config->backgroundColor, {1, 0, 0, 1}));
    return &tag;
}

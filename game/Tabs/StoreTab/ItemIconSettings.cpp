/*
 * Looks names up in a map that is read from the settings on the first call and kept until the
 * program ends.
 */
#include "game/Tabs/StoreTab/ItemIconSettings.h"

#include "engine/Assets/Resources.h"
#include "engine/Core/RecordJson.h"

SpriteRef ItemIconSettings::GetSprite(std::string_view name) {
    static const auto icons = ReadJson<std::map<std::string, std::string>>(Resources::ReadText("Settings/StoreIcons"));
    const auto found = icons.find(std::string(name));
    return found == icons.end() ? nullptr : Sprites::Find(found->second);
}

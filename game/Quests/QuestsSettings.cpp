/*
 * Loads the quest settings from a JSON resource once and finds them by id.
 */
#include "game/Quests/QuestsSettings.h"

#include "engine/Assets/Resources.h"
#include "engine/Core/RecordJson.h"
#include "game/Utils/Tirvo.h"

QuestsSettings::QuestsSettings(std::string_view resourcePath) {
    // The first entry with an id is kept; a repeated one is logged and dropped.
    for (const auto& one : ReadJson<std::vector<QuestSettingsData>>(Resources::ReadText(resourcePath)))
        if (!_settings.emplace(one.Id, one).second)
            Tirvo::LogError("Quest settings with id: [" + one.Id + "] is duplicated!", LogChannel);
}

// The pointer leads into this object's own map, so it must not outlive it.
const QuestSettingsData* QuestsSettings::GetQuestSettingsById(const std::string& id) const {
    if (const auto found = _settings.find(id); found != _settings.end()) return &found->second;
    Tirvo::LogError("Can't find settings for quest with id: [" + id + "]!", LogChannel);
    return nullptr;
}

#pragma once

#include "engine/Core/Record.h"

#include <map>
#include <string>

struct QuestSettingsData {
    std::string Id;
    std::string Icon;  ///< a path for `Sprites::Find`

    RECORD(QuestSettingsData, Id, Icon)
};

/// The packaged icons of the quests.
class QuestsSettings {
public:
    static constexpr const char* LogChannel = "QuestsSettings";

    explicit QuestsSettings(std::string_view resourcePath);
    /// Logs an error and returns null for an unknown id.
    const QuestSettingsData* GetQuestSettingsById(const std::string& id) const;

private:
    std::map<std::string, QuestSettingsData> _settings;
};

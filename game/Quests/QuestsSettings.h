#pragma once

#include "engine/Core/Record.h"

#include <map>
#include <string>

struct QuestSettingsData {
    std::string Id;
    std::string Icon;  ///< a path for `Sprites::Find`

    RECORD(QuestSettingsData, Id, Icon)
};

/// The packaged looks of the quests.
class QuestsSettings {
public:
    static constexpr const char* LogChannel = "QuestsSettings";

    explicit QuestsSettings(std::string_view resourcePath);
    /// Null, and a line in the log, when it has none.
    const QuestSettingsData* GetQuestSettingsById(const std::string& id) const;

private:
    std::map<std::string, QuestSettingsData> _settings;
};

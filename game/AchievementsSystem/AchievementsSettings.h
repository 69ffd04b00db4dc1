#pragma once

#include "engine/Core/Record.h"

#include <string>
#include <vector>

struct AchievementSettingsData {
    std::string _id;
    std::string _icon;  ///< a path for `Sprites::Find`
    /// Texts for a target of 1 and for all others. Targets that end in 2 to 4 or in 5 to 9 may have texts of their own.
    std::string _descriptionLocalizationKeySingle;
    std::string _descriptionLocalizationKeyMultiple;
    std::string _descriptionLocalizationKeyLow;
    std::string _descriptionLocalizationKeyHigh;

    const std::string& SelectLabelKey(float target) const;
    std::string WriteLabel(float target) const;

    RECORD(AchievementSettingsData, _id, _icon, _descriptionLocalizationKeySingle, _descriptionLocalizationKeyMultiple,
           _descriptionLocalizationKeyLow, _descriptionLocalizationKeyHigh)
};

/// The packaged icons and texts of the achievements.
struct AchievementsSettings {
    std::vector<AchievementSettingsData> _achievementsSettingsData;

    static AchievementsSettings Load();
    /// Null for an unknown id.
    const AchievementSettingsData* GetSettingsForAchievement(std::string_view id) const;

    RECORD(AchievementsSettings, _achievementsSettingsData)
};

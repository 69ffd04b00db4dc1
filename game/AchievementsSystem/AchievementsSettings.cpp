/*
 * Loads the packaged texts and icons of the achievements and picks the label that fits a target
 * number.
 */
#include "game/AchievementsSystem/AchievementsSettings.h"

#include "engine/Assets/Resources.h"
#include "engine/Core/RecordJson.h"
#include "game/Managers/Localization/LocalizationExtension.h"

#include <algorithm>
#include <cmath>

const std::string& AchievementSettingsData::SelectLabelKey(float target) const {
    if (std::abs(target - 1) < 1e-6f && !_descriptionLocalizationKeySingle.empty())
        return _descriptionLocalizationKeySingle;
    // The last digit of the whole part decides: 25 takes the high key, 22 the low one, and 21 or
    // 30 the multiple one, which also stands in for an empty key.
    const float digit = std::fmod(std::trunc(target), 10.f);
    const std::string& key = digit >= 5   ? _descriptionLocalizationKeyHigh
                             : digit >= 2 ? _descriptionLocalizationKeyLow
                                          : _descriptionLocalizationKeyMultiple;
    return key.empty() ? _descriptionLocalizationKeyMultiple : key;
}

std::string AchievementSettingsData::WriteLabel(float target) const {
    return Localize(SelectLabelKey(target), {{"num", target}});
}

AchievementsSettings AchievementsSettings::Load() {
    return ReadJson<AchievementsSettings>(Resources::ReadText("Settings/AchievementsSettings"));
}

// The pointer leads into the vector and is valid as long as its elements stay in place.
const AchievementSettingsData* AchievementsSettings::GetSettingsForAchievement(std::string_view id) const {
    const auto found = std::ranges::find(_achievementsSettingsData, id, &AchievementSettingsData::_id);
    return found == _achievementsSettingsData.end() ? nullptr : &*found;
}

#pragma once

#include "engine/Core/Date.h"
#include "game/Storage/IStorage.h"

#include <algorithm>

struct AchievementLevelData {
    int level = 0;
    float currentProgress = 0;
    Date completedDate;  ///< UTC; the minimum date until it has happened
    Date claimedDate;

    RECORD(AchievementLevelData, level, currentProgress, completedDate, claimedDate)
};

struct AchievementData {
    std::string id;
    std::optional<AchievementLevelData> currentLevelState = AchievementLevelData();

    RECORD(AchievementData, id, currentLevelState)
};

/// The saved progress of all achievements that were ever offered.
struct AchievementsManagerData {
    std::vector<AchievementData> achievementsData;

    bool ContainsAchievementData(std::string_view id) const {
        return std::ranges::count(achievementsData, id, &AchievementData::id) > 0;
    }
    /// Adds an entry when there is none.
    AchievementData& GetAchievementData(const std::string& id) {
        const auto found = std::ranges::find(achievementsData, id, &AchievementData::id);
        return found != achievementsData.end() ? *found : achievementsData.emplace_back(AchievementData{id});
    }

    RECORD(AchievementsManagerData, achievementsData)
    SAVE_ITEM("AchievementsManagerData")
};

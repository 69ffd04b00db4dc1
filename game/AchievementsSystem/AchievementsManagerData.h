#pragma once

#include "engine/Core/Date.h"
#include "game/Storage/IStorage.h"

#include <algorithm>

struct AchievementLevelData {
    int level = 0;
    float currentProgress = 0;
    Date completedDate;  ///< both in UTC, and never set until it has happened
    Date claimedDate;

    RECORD(AchievementLevelData, level, currentProgress, completedDate, claimedDate)
};

struct AchievementData {
    std::string id;
    std::optional<AchievementLevelData> currentLevelState = AchievementLevelData();

    RECORD(AchievementData, id, currentLevelState)
};

/// How far the player is with every achievement that was ever offered.
struct AchievementsManagerData {
    std::vector<AchievementData> achievementsData;

    bool ContainsAchievementData(std::string_view id) const {
        return std::ranges::count(achievementsData, id, &AchievementData::id) > 0;
    }
    /// Begins it when there is none.
    AchievementData& GetAchievementData(const std::string& id) {
        const auto found = std::ranges::find(achievementsData, id, &AchievementData::id);
        return found != achievementsData.end() ? *found : achievementsData.emplace_back(AchievementData{id});
    }

    RECORD(AchievementsManagerData, achievementsData)
    SAVE_ITEM("AchievementsManagerData")
};

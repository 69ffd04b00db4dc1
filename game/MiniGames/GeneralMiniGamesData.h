#pragma once

#include "engine/Core/RecordJson.h"
#include "game/Storage/IStorage.h"

/// The state of a level as its screen reports it.
enum class MiniGameState { None = 0, Started = 1, Won = 2, Lost = 3 };
DESCRIBE_ENUM(MiniGameState, None, Started, Won, Lost)

/// The saved state of one of today's levels.
enum class LevelState { None = 0, Started = 1, Failed = 2, Completed = 3 };
DESCRIBE_ENUM(LevelState, None, Started, Failed, Completed)

/// The prize for winning all levels of a day.
enum class StreakState { Default = 0, Available = 1, Blocked = 2, Claimed = 3 };
DESCRIBE_ENUM(StreakState, Default, Available, Blocked, Claimed)

struct MiniGameLevelData {
    LevelState state = LevelState::None;

    RECORD(MiniGameLevelData, state)
};

/// What one mini game saves of today. Dates are local, without a time zone.
struct MiniGameData {
    bool isNonVipStreakClaimed = false;
    bool isVipStreakClaimed = false;
    bool isTutorialViewed = false;
    Date lastPlayedDate;
    Date lastResetDate;
    std::vector<MiniGameLevelData> levelsDataList;  ///< grows with the levels that were played, and never shrinks

    /// Begins a new day.
    void Reset(Date now) {
        isNonVipStreakClaimed = isVipStreakClaimed = false;
        lastResetDate = now;
        for (MiniGameLevelData& level : levelsDataList)
            level.state = LevelState::None;
    }

    RECORD(MiniGameData, isNonVipStreakClaimed, isVipStreakClaimed, isTutorialViewed, lastPlayedDate, lastResetDate,
           levelsDataList)
};

struct GeneralMiniGamesData {
    std::map<std::string, MiniGameData> miniGamesData;

    RECORD(GeneralMiniGamesData, miniGamesData)
    SAVE_ITEM("GeneralMiniGamesData")
};

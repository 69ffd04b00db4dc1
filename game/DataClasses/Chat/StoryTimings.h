#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// How many minutes characters stay away between two sessions. With a negative time the next more general rule applies,
/// and in the end the story's own time.
struct StoryTimings : ConfigBase {
    struct OfflineTimeData {
        int Session = 0;  ///< the session before the absence
        int Time = 0;
        RECORD(OfflineTimeData, Session, Time)
    };
    struct GroupTiming {
        std::string Id;  ///< of a story, or of a scope
        int Time = -1;
        std::vector<OfflineTimeData> OfflineTimes;
        RECORD(GroupTiming, Id, Time, OfflineTimes)
    };
    /// Stories that share their times.
    struct GroupsScope {
        std::optional<std::string> Id;
        std::vector<std::string> Ids;
        RECORD(GroupsScope, Id, Ids)
    };

    int Time = -1;
    std::vector<GroupTiming> GroupsTimings;
    std::vector<GroupsScope> GroupsScopes;

    /// The game's record; the built-in one while there is no game.
    static const StoryTimings& Current();

    std::optional<int> TryGetCharOfflineTime(std::string_view groupId, int sessionNum) const;

    RECORD_OF(StoryTimings, ConfigBase, Time, GroupsTimings, GroupsScopes)
};

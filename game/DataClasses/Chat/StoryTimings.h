#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// How many minutes people stay away between two sessions. A negative time leaves it to the next wider rule, and in the
/// end to the story.
struct StoryTimings : ConfigBase {
    struct OfflineTimeData {
        int Session = 0;  ///< the one that has ended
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

    /// The game's; the built-in ones while it has none.
    static const StoryTimings& Current();

    std::optional<int> TryGetCharOfflineTime(std::string_view groupId, int sessionNum) const;

    RECORD_OF(StoryTimings, ConfigBase, Time, GroupsTimings, GroupsScopes)
};

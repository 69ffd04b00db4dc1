/*
 * Defines the record of story timings and finds how long a character stays offline after a
 * session, going from the session through the story or its scope to the general time. An empty
 * result leaves the time to the caller.
 */
#include "game/DataClasses/Chat/StoryTimings.h"

#include "game/Extensions/CollectionExtensions.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"

static const ConfigRecord<StoryTimings> storyTimingsRecord("story_timings_config", "Settings/BalanceConfig",
                                                           "StoryTimings");

const StoryTimings& StoryTimings::Current() {
    static const StoryTimings builtIn;
    const StoryTimings* configured = Game::GameBalance() ? Game::GameBalance()->StoryTimings() : nullptr;
    return configured ? *configured : builtIn;
}

std::optional<int> StoryTimings::TryGetCharOfflineTime(std::string_view groupId, int sessionNum) const {
    const GroupsScope* scope =
        TryGetFirst(GroupsScopes, [=](const GroupsScope& one) { return std::ranges::count(one.Ids, groupId) > 0; });
    // From here on the scope's Id stands for the story, so an entry under the story's own,
    // different Id isn't considered.
    if (scope && scope->Id) groupId = *scope->Id;
    if (const auto* group = TryGetFirst(GroupsTimings, [=](const GroupTiming& one) { return one.Id == groupId; })) {
        for (const OfflineTimeData& entry : group->OfflineTimes)
            if (entry.Session == sessionNum) return entry.Time;
        // Zero is a valid time here. With -1 in this entry and 60 in the general Time, the result
        // is 60.
        if (group->Time >= 0) return group->Time;
    }
    return Time >= 0 ? std::optional(Time) : std::nullopt;
}

#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Record.h"

#include <set>
#include <vector>

enum class CutsceneFinishResult { Aborted = 0, Ended = 1 };
DESCRIBE_ENUM(CutsceneFinishResult, Aborted, Ended)

/// What is saved of one date, from the moment at which it is first offered.
struct CutsceneData {
    std::string cutsceneId;
    std::set<std::string> purchasedChoiceIds;
    Date completeUtcDate;
    Date firstCompleteUtcDate;  ///< outlives every reset
    Date resetUtcDate;
    int viewedCount = 0;

    bool IsComplete() const { return completeUtcDate != Date{}; }
    bool IsFirstTimeComplete() const { return firstCompleteUtcDate != Date{}; }
    bool IsOnOffer() const { return !IsComplete() && resetUtcDate == Date{}; }
    /// It is on offer again.
    void Init() { resetUtcDate = {}; }
    /// The story has gone on without it.
    void PassBy();
    void SetCompleteUtcTime(Date utc);
    /// The story begins again.
    void Reset();

    RECORD(CutsceneData, cutsceneId, purchasedChoiceIds, completeUtcDate, firstCompleteUtcDate, resetUtcDate,
           viewedCount)
};

struct CutsceneCharacterData {
    std::string characterGroupId;
    std::string characterId;
    std::vector<CutsceneData> cutscenesData;
    RECORD(CutsceneCharacterData, characterGroupId, characterId, cutscenesData)
};

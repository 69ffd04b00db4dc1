#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Record.h"

#include <set>
#include <vector>

enum class CutsceneFinishResult { Aborted = 0, Ended = 1 };
DESCRIBE_ENUM(CutsceneFinishResult, Aborted, Ended)

/// The record of one date, created when the date is first offered.
struct CutsceneData {
    std::string cutsceneId;
    std::set<std::string> purchasedChoiceIds;
    Date completeUtcDate;
    Date firstCompleteUtcDate;  ///< kept when the story is restarted
    Date resetUtcDate;
    int viewedCount = 0;

    bool IsComplete() const { return completeUtcDate != Date{}; }
    bool IsFirstTimeComplete() const { return firstCompleteUtcDate != Date{}; }
    bool IsOnOffer() const { return !IsComplete() && resetUtcDate == Date{}; }
    /// Called when the date is offered again.
    void Init() { resetUtcDate = {}; }
    /// Called when the story has continued without the date.
    void PassBy();
    void SetCompleteUtcTime(Date utc);
    /// Called when the story is restarted.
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

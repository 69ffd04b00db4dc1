#pragma once

#include "engine/Core/Record.h"

#include <string>
#include <vector>

/// How much a finished date adds to the relationship.
struct RelationshipProgressConfig {
    struct OfCutscene {
        std::string CutsceneId;
        int ProgressPoints = 0;
        RECORD(OfCutscene, CutsceneId, ProgressPoints)
    };
    struct OfGroup {
        std::string GroupId;
        int ProgressPoints = 0;
        std::vector<OfCutscene> CutsceneIdRelationshipProgress;
        RECORD(OfGroup, GroupId, ProgressPoints, CutsceneIdRelationshipProgress)
    };

    int GeneralProgressPoints = 25;
    std::vector<OfGroup> GroupIdRelationshipProgress;
    RECORD(RelationshipProgressConfig, GeneralProgressPoints, GroupIdRelationshipProgress)

    /// The points of the date, else of its story, else the general ones. A value of 0 counts as missing.
    int GetValue(std::string_view groupId, std::string_view cutsceneId) const;
};

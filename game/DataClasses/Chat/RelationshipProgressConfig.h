#pragma once

#include "engine/Core/Record.h"

#include <string>
#include <vector>

/// How much closer a finished date brings the two.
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

    /// The date's own points, else those of its story, else the general ones; 0 says nothing.
    int GetValue(std::string_view groupId, std::string_view cutsceneId) const;
};

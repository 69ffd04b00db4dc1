/*
 * Picks the points for a finished date from the most specific positive value. With 40 for the
 * story and 0 for the date the result is 40; a story not listed gets the general points, whatever
 * the date.
 */
#include "game/DataClasses/Chat/RelationshipProgressConfig.h"

#include <algorithm>

int RelationshipProgressConfig::GetValue(std::string_view groupId, std::string_view cutsceneId) const {
    const auto group = std::ranges::find(GroupIdRelationshipProgress, groupId, &OfGroup::GroupId);
    if (group == GroupIdRelationshipProgress.end()) return GeneralProgressPoints;
    const auto& dates = group->CutsceneIdRelationshipProgress;
    const auto date = std::ranges::find(dates, cutsceneId, &OfCutscene::CutsceneId);
    if (date != dates.end() && date->ProgressPoints > 0) return date->ProgressPoints;
    return group->ProgressPoints > 0 ? group->ProgressPoints : GeneralProgressPoints;
}

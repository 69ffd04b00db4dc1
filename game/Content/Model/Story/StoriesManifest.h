/*
 * Says which characters can use which story; an invalid story entry is skipped with a warning
 * while the rest of the list still loads.
 */
#pragma once

#include "game/Content/Model/ForgivingList.h"

#include <cstdint>
#include <string>
#include <vector>

/// One story, with the characters who use it.
struct StoryManifestVO {
    std::string groupId;
    std::uint32_t chaptersAmount = 1;
    std::string targetGender = "any";
    std::vector<std::string> charactersIds;
    RECORD(StoryManifestVO, groupId, chaptersAmount, targetGender, charactersIds)
};

// Must stand before the first code that reads such a list, or the general `JsonForm` would be
// instantiated instead.
template <>
struct JsonForm<std::vector<StoryManifestVO>> : ForgivingListForm<std::vector<StoryManifestVO>> {};

struct StoriesManifest {
    std::vector<StoryManifestVO> charactersForStoriesId;
    std::vector<std::string> dummyCharactersId;
    RECORD(StoriesManifest, charactersForStoriesId, dummyCharactersId)
};

#pragma once

#include "engine/Core/Record.h"

#include <string>
#include <vector>

struct PhotoInfo {
    std::string photoId;
    bool isHot = false;
    bool isFree = false;
    RECORD(PhotoInfo, photoId, isHot, isFree)
};

/// The photos of one person. Only `photoInfos` counts; the other lists are for older games.
struct CharacterPhotoManifest {
    std::string characterId;
    std::vector<std::string> photoIds;
    std::vector<std::string> hotPhotoIds;
    std::vector<PhotoInfo> photoInfos;
    RECORD(CharacterPhotoManifest, characterId, photoIds, hotPhotoIds, photoInfos)
};

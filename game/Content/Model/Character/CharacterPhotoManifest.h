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

/// The photos of one character. Only `photoInfos` is used; the other lists are for older versions of the game.
struct CharacterPhotoManifest {
    std::string characterId;
    std::vector<std::string> photoIds;
    std::vector<std::string> hotPhotoIds;
    std::vector<PhotoInfo> photoInfos;
    RECORD(CharacterPhotoManifest, characterId, photoIds, hotPhotoIds, photoInfos)
};

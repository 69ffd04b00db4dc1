#pragma once

#include "game/Chat/InkSave/Version.h"

#include <string>
#include <vector>

/// The content that a date needs, in all languages.
struct CutsceneManifest {
    std::string cutsceneId;
    std::vector<std::string> backgroundIds;
    std::vector<std::string> characterEmotions;
    Version version = Version::Default;
    std::vector<std::string> languages;  ///< lower case
    RECORD(CutsceneManifest, cutsceneId, backgroundIds, characterEmotions, version, languages)
};

/*
 * Records that tie a story's voice messages to the languages they exist in, grouped under one
 * story id.
 */
#pragma once

#include "engine/Core/Record.h"

#include <string>
#include <vector>

enum class AudioMessageType { Default = 0, Hot = 1 };
DESCRIBE_ENUM(AudioMessageType, Default, Hot)

struct AudioMessageBaseVO {
    std::string id;
    std::vector<std::string> languages;  ///< lower case
    RECORD(AudioMessageBaseVO, id, languages)
};

// A `StoryChapterManifest` lists the base record alone, so the type has to be looked up in the
// story's own manifest.
struct AudioMessageVO : AudioMessageBaseVO {
    AudioMessageType type = AudioMessageType::Default;
    RECORD_OF(AudioMessageVO, AudioMessageBaseVO, type)
};

/// All voice messages of one story.
struct AudioMessageManifest {
    std::string groupId;
    std::vector<AudioMessageVO> audioMessages;
    RECORD(AudioMessageManifest, groupId, audioMessages)
};

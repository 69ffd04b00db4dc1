#pragma once

#include "game/Chat/InkSave/Version.h"
#include "game/Content/Model/AudioMessages/AudioMessageManifest.h"

enum class SessionEntranceType { BlowKiss = 0, PaidGems = 1 };
DESCRIBE_ENUM(SessionEntranceType, BlowKiss, PaidGems)

/// A session with settings of its own. The numbers of sessions go on from chapter to chapter.
struct StorySession {
    int id = 0;
    SessionEntranceType sessionEntranceType = SessionEntranceType::BlowKiss;
    RECORD(StorySession, id, sessionEntranceType)
};

/// The content that a chapter needs, in all languages.
struct StoryChapterManifest {
    std::string chapterId;
    Version version;
    int chapterNumber = 0;
    std::vector<std::string> photos;
    std::vector<std::string> cutscenes;
    std::vector<StorySession> sessions;
    std::vector<AudioMessageBaseVO> audioMessages;
    bool isLastChapter = false;
    RECORD(StoryChapterManifest, chapterId, version, chapterNumber, photos, cutscenes, sessions, audioMessages,
           isLastChapter)
};

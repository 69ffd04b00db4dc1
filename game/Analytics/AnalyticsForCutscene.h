#pragma once

#include "game/Chat/InkSave/Version.h"

class CharacterInfo;
enum class CutsceneFinishResult;

/// The analytics events about dates.
struct AnalyticsForCutscene {
    /// The date is offered for the first time.
    static void SendCutsceneUnlocked(const std::string& characterId, const std::string& cutsceneId, int sessionNumber,
                                     int chapterNumber, const Version& cutsceneVersion);
    /// The date can't be played, and the chat goes on without it.
    static void SendCutsceneSkipped(const std::string& characterId, const std::string& cutsceneId, int sessionNumber,
                                    int chapterNumber, const Version& cutsceneVersion);
    static void SendCutsceneOpened(const CharacterInfo& character, const std::string& cutsceneId, int sessionNumber,
                                   int chapterNumber, const Version& cutsceneVersion, const std::string& source);
    static void SendCutsceneClosed(const std::string& characterId, const std::string& cutsceneId, int sessionNumber,
                                   int chapterNumber, CutsceneFinishResult result);
};

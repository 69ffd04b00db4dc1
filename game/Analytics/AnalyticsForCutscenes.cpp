/*
 * Reports what happens to a cutscene, from its unlocking to its end, through the analytics
 * controller. The unlocked, skipped and closed events identify the character by id alone and share
 * one static helper. The opened event takes the whole character and lets AnalyticsController
 * describe it, so its character keys are decided there.
 */
#include "game/Analytics/AnalyticsForCutscenes.h"

#include "game/Cutscene/CutsceneData.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"

// Being static keeps this function local to its source file. AnalyticsForCutscene.cpp defines one
// with the same name and parameters, and the two would clash at link time without it. The ids go
// in as character, then cutscene, although the event lists them the other way round.
static void Send(const char* name, const std::string& characterId, const std::string& cutsceneId, int sessionNumber,
                 int chapterNumber, EventParameter last) {
    Game::AnalyticsController()->SendEvent(name, {{"cutscene_id", cutsceneId},
                                                  {"character_id", characterId},
                                                  {"session_number", sessionNumber},
                                                  {"chapter_number", chapterNumber},
                                                  std::move(last)});
}

void AnalyticsForCutscenes::SendCutsceneUnlocked(const std::string& characterId, const std::string& cutsceneId,
                                                 int sessionNumber, int chapterNumber, const Version& cutsceneVersion) {
    Send("cutscene_unlocked", characterId, cutsceneId, sessionNumber, chapterNumber,
         {"cutscene_version", cutsceneVersion.ToString()});
}

void AnalyticsForCutscenes::SendCutsceneSkipped(const std::string& characterId, const std::string& cutsceneId,
                                                int sessionNumber, int chapterNumber, const Version& cutsceneVersion) {
    Send("cutscene_skiped", characterId, cutsceneId, sessionNumber, chapterNumber,
         {"cutscene_version", cutsceneVersion.ToString()});
}

void AnalyticsForCutscenes::SendCutsceneOpened(const CharacterInfo& character, const std::string& cutsceneId,
                                               int sessionNumber, int chapterNumber, const Version& cutsceneVersion,
                                               const std::string& source) {
    // These are the parameters that don't depend on the character. They are handed over as the
    // extra ones, in the way AnalyticsForChatScreen adds its chapter number.
    const AnalyticsController::Parameters date{{"cutscene_id", cutsceneId},
                                               {"session_number", sessionNumber},
                                               {"chapter_number", chapterNumber},
                                               {"cutscene_version", cutsceneVersion.ToString()},
                                               {"source", source}};
    Game::AnalyticsController()->SendEvent("cutscene_opened",
                                           AnalyticsController::CreateCharacterEventParameters(character, date));
}

void AnalyticsForCutscenes::SendCutsceneClosed(const std::string& characterId, const std::string& cutsceneId,
                                               int sessionNumber, int chapterNumber, CutsceneFinishResult result) {
    // The result takes the place that the version has in the unlocked and skipped events, so a
    // closed event carries no version.
    Send("cutscene_closed", characterId, cutsceneId, sessionNumber, chapterNumber,
         {"result", result == CutsceneFinishResult::Ended ? "Ended" : "Aborted"});
}

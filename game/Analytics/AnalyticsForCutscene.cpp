/*
 * Sends the events in the life of a cutscene: unlocked, skipped, opened and closed. Three of them
 * go through the static helper, which adds the ids and numbers they share and takes one further
 * parameter that differs by event. The opened event is built on its own, since it also describes
 * the character and names the source. Nothing is stored here, so how often an event is sent is up
 * to the callers.
 */
#include "game/Analytics/AnalyticsForCutscene.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Cutscene/CutsceneData.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"

// The order of the arguments needs care: the character id precedes the cutscene id, and the
// session precedes the chapter. Each pair has one type, so the compiler accepts them swapped. The
// last parameter is taken by value and moved into the list, as callers pass a temporary.
static void Send(const char* name, const std::string& characterId, const std::string& cutsceneId, int sessionNumber,
                 int chapterNumber, EventParameter last) {
    Game::AnalyticsController()->SendEvent(name, {{"cutscene_id", cutsceneId},
                                                  {"character_id", characterId},
                                                  {"session_number", sessionNumber},
                                                  {"chapter_number", chapterNumber},
                                                  std::move(last)});
}

void AnalyticsForCutscene::SendCutsceneUnlocked(const std::string& characterId, const std::string& cutsceneId,
                                                int sessionNumber, int chapterNumber, const Version& cutsceneVersion) {
    // The braces build the last EventParameter in place, with the version turned into text.
    Send("cutscene_unlocked", characterId, cutsceneId, sessionNumber, chapterNumber,
         {"cutscene_version", cutsceneVersion.ToString()});
}

void AnalyticsForCutscene::SendCutsceneSkipped(const std::string& characterId, const std::string& cutsceneId,
                                               int sessionNumber, int chapterNumber, const Version& cutsceneVersion) {
    Send("cutscene_skiped", characterId, cutsceneId, sessionNumber, chapterNumber,
         {"cutscene_version", cutsceneVersion.ToString()});
}

void AnalyticsForCutscene::SendCutsceneOpened(const CharacterInfo& character, const std::string& cutsceneId,
                                              int sessionNumber, int chapterNumber, const Version& cutsceneVersion,
                                              const std::string& source) {
    // The character's traits are listed by hand here, so a trait added elsewhere doesn't appear in
    // this event by itself. The braces around Heatlevel fix the value's type to 32 bits and reject
    // a narrowing conversion at compile time.
    Game::AnalyticsController()->SendEvent("cutscene_opened", {{"character_id", character.Id},
                                                               {"character_name", character.CharName},
                                                               {"premium", character.IsPremium()},
                                                               {"epic", character.IsEpic()},
                                                               {"ultimate", character.IsUltimate()},
                                                               {"heat_level", std::int32_t{character.Heatlevel}},
                                                               {"cutscene_id", cutsceneId},
                                                               {"session_number", sessionNumber},
                                                               {"chapter_number", chapterNumber},
                                                               {"cutscene_version", cutsceneVersion.ToString()},
                                                               {"source", source}});
}

void AnalyticsForCutscene::SendCutsceneClosed(const std::string& characterId, const std::string& cutsceneId,
                                              int sessionNumber, int chapterNumber, CutsceneFinishResult result) {
    // Only Ended counts as a full viewing. Any other result, including one added to the enum
    // later, is reported as "Aborted".
    Send("cutscene_closed", characterId, cutsceneId, sessionNumber, chapterNumber,
         {"result", result == CutsceneFinishResult::Ended ? "Ended" : "Aborted"});
}

/*
 * Runs a story forward without display, to reach or pass a date or to reach a session, and
 * prepares the names that the story prints. The skipping methods share one loop that tests the
 * tags of the current line before it moves. They change the story they are given and don't restore
 * its position when the search fails. The session jump has its own loop, because it must also
 * enter the passed messages, answers and dates in the history.
 */
#include "game/Chat/InkStoryUtil.h"

#include "engine/Core/Ascii.h"
#include "game/Chat/Extensions/StoryExtensions.h"
#include "game/Chat/InkSave/ChatHistoryManager.h"
#include "game/Chat/InkTags/TagsUtil.h"
#include "game/Chat/Parsing/BaseChoicesParser.h"
#include "game/Chat/Parsing/ChatLine.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

std::string InkStoryUtil::AsPlainName(std::string_view name) {
    std::string plain;
    for (const char letter : name) {
        if (letter == '<') {
            plain += "‹";
        } else if (letter == '>') {
            plain += "›";
        } else {
            plain += letter;
        }
        // Checked after each letter, so every occurrence is caught: "CMDCMD" becomes "CmdCmd".
        // Otherwise a name could make a spoken line look like a command line.
        if (plain.ends_with(MessageMetadata::CMD)) plain.replace(plain.size() - 2, 2, "md");
    }
    return plain;
}

/// Continues line by line, beginning with the current one, until the tags of a line match.
template <class Question>
static bool SkipUntil(Story& story, Question isWanted) {
    // The test comes first, so a story already on the wanted line doesn't move. Choices count
    // towards the limit too, which ends a story that loops.
    for (int lines = 0; !isWanted(story.CurrentTags()); ++lines) {
        if (lines == InkStoryUtil::MostSkippedLines || StoryExtensions::HasEnded(story)) return false;
        if (story.CanContinue()) {
            story.Continue();
        } else {
            // Reached only when the story has neither ended nor a next line, so it is waiting for
            // a choice.
            story.Choose(0);
        }
    }
    return true;
}

void InkStoryUtil::SetNames(Story& story, const CharacterInfo& character, std::string_view playerName) {
    // Only the player's name is cleaned; the character's names are set as they are.
    if (!playerName.empty()) story.SetVariable(ChatInkVariablesKeys::PlayerName, AsPlainName(playerName));
    story.SetVariable(ChatInkVariablesKeys::CharacterName, character.CharName);
    story.SetVariable(ChatInkVariablesKeys::CharacterNameShort, character.CharNameShort);
}

void InkStoryUtil::SkipCutscene(Story& story, const MessageMetadata& metadata) {
    if (!metadata.ContainsTag(MessageMetadata::START_CUTSCENE)) return;
    SkipUntil(story, [](const auto& tags) { return IsCommandAchieved(tags, MessageMetadata::END_CUTSCENE); });
}

bool InkStoryUtil::TrySkipTillCutscene(Story& story, std::string_view cutsceneId) {
    const auto isFound = [=](const auto& tags) { return IsRequiredCutsceneFound(tags, cutsceneId); };
    if (SkipUntil(story, isFound)) return true;
    const std::string knot = Ascii::ToUpper(cutsceneId);
    // The first search has already moved the story on, so this one starts from the knot:
    // "park_date" jumps to "PARK_DATE". The tags are still checked there, since the knot may begin
    // with other lines.
    return !knot.empty() && story.Jump(knot) && SkipUntil(story, isFound);
}

bool InkStoryUtil::IsRequiredCutsceneFound(const std::vector<std::string>& tags, std::string_view cutsceneId) {
    const MessageMetadata metadata(tags);
    if (!metadata.ContainsTag(MessageMetadata::START_CUTSCENE)) return false;
    const auto id = metadata.TryGetArgumentForTag(MessageMetadata::CUTSCENE_ID);
    // Case is ignored. A date without an id tag matches only the empty id.
    return cutsceneId.empty() || (id && EqualsIgnoreCase(*id, cutsceneId));
}

bool InkStoryUtil::IsCommandAchieved(const std::vector<std::string>& tags, std::string_view command) {
    return MessageMetadata(tags).ContainsTag(command);
}

InkStoryUtil::SessionCheatResult InkStoryUtil::TrySetSessionId(Story& story, ChatHistoryManager& historyManager,
                                                               int targetSessionId) {
    for (int lines = 0; lines < MostSkippedLines && !StoryExtensions::HasEnded(story); ++lines) {
        if (!story.CanContinue()) {
            const InkChoiceVO first = BaseChoicesParser::Parse(story.CurrentChoices().front());
            // Uses the index from the parsed choice. The history then gets the message, the
            // answer's id and, for a premium choice, the paid id.
            story.Choose(first.choiceIndex);
            historyManager.DebugIncreaseMessageIndex();
            historyManager.SaveUserChoiceToHistory(first.id);
            if (first.IsPremium()) historyManager.AddPaidChoiceId(first.id);
            continue;
        }
        const auto line = ChatLine::Take(story, [](const MessageMetadata&) {});
        if (!line) continue;
        const MessageMetadata& tags = line->Message.Metadata;
        // Service lines aren't counted as messages; of these, just dates and online statuses need
        // handling here.
        if (line->What != ChatLine::Kind::Service) {
            historyManager.DebugIncreaseMessageIndex();
        } else if (tags.ContainsTag(MessageMetadata::START_CUTSCENE)) {
            // Passes the date's lines in one step, so they don't reach the message count, and then
            // records the date as finished.
            SkipCutscene(story, tags);
            historyManager.HandleCutsceneFinish();
        } else if (tags.ContainsTag(MessageMetadata::STATUS_ONLINE)) {
            const auto session = TagsUtil::TryParseSessionId(story);
            if (!session) return SessionCheatResult::Failure;
            // Stops right after the online line, with the history holding what came before. Other
            // sessions are passed, and one that lies behind the starting point is found only if
            // the story returns to it.
            if (*session == targetSessionId) return SessionCheatResult::Success;
        }
    }
    return SessionCheatResult::SessionIdNotFound;
}

/*
 * Rebuilds the conversation by running the chapter stories again. Each chapter gets a fresh story,
 * its record is selected in the history manager, and saved answers are given to the choices until
 * the saved number of steps is reached; the resulting messages go to the manager. The counters for
 * the session and the answers run on through all chapters of a load, while the step counter begins
 * again with each chapter. Loading changes the live records, so both ways of loading work under a
 * snapshot that is put back when an error is raised.
 */
#include "game/Chat/InkSave/ChatHistoryLoader.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Chat/Extensions/StoryExtensions.h"
#include "game/Chat/InkSave/ChatHistoryManager.h"
#include "game/Chat/InkSave/ChatResourceLoader.h"
#include "game/Chat/InkSave/Choices/ChoiceProcessors.h"
#include "game/Chat/InkStoryUtil.h"
#include "game/Chat/InkTags/TagsUtil.h"
#include "game/Chat/Parsing/BaseChoicesParser.h"
#include "game/Chat/Parsing/ChatLine.h"
#include "game/Cutscene/CutsceneManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

ChatHistoryLoader::ChatHistoryLoader(const CharacterInfo& character, int chaptersAmount,
                                     ChatHistoryManager& chatHistoryManager, std::string playerName,
                                     const IChatResourceLoader& chatResourceLoader)
    : _character(character),
      _chaptersAmount(chaptersAmount),
      _history(chatHistoryManager),
      _playerName(std::move(playerName)),
      _chatResourceLoader(chatResourceLoader) {}

ChatChapterHistoryData& ChatHistoryLoader::ChapterHistory() const {
    return _history.Chapter();
}

/// Restores the records when the load fails, because a chapter may be broken only for a while.
template <class Work>
auto ChatHistoryLoader::LoadOrChangeNothing(Work load) {
    // The snapshot covers the chapter records and the selection. The messages and this loader's
    // counters aren't part of it.
    const ChatHistoryManager::Snapshot before = _history.TakeSnapshot();
    try {
        return load();
    } catch (...) {
        _history.Restore(before);
        throw;
    }
}

ChatHistoryLoaderResult ChatHistoryLoader::LoadChatHistory(bool isStoryCompleted) {
    return LoadOrChangeNothing([&] { return LoadAllChapters(isStoryCompleted); });
}

ChatHistoryLoaderResult ChatHistoryLoader::LoadAllChapters(bool isStoryCompleted) {
    // A full load starts from nothing, also when it calls itself below. Otherwise the second
    // replay would add the conversation again behind the first.
    _history.ClearMessages();
    _currentSessionId = 1;
    _currentSelectNumber = 0;
    const int played = _history.GetPlayedChaptersCount();
    // Chapter 1 is loaded even when nothing has been played. With 5 chapters played but only 3
    // existing, the last is 3, and because 3 is less than 5 it is replayed as a finished chapter.
    const int last = std::max(1, std::min(played, _chaptersAmount));
    for (int number = 1; number < last; ++number)
        LoadChapter(number, false);

    const bool isInProgress = last >= played && !isStoryCompleted;
    ChatHistoryLoaderResult result = LoadChapter(last, isInProgress);
    // With 10 saved steps and a replay that ends after 8, the record is lowered to 8 and the next
    // replay has only 8 to reach. A chapter that was cut back to an open choice doesn't get here,
    // because LoadChapter has already made the two numbers equal.
    if (!isInProgress || _currentMessageIndex >= _history.CurrentMessageIndex()) return result;
    // The chapter is now shorter than what was played of it. It is replayed again, to stop before its closing lines.
    ChapterHistory().lastMessageIndex = _currentMessageIndex;
    return LoadAllChapters(isStoryCompleted);
}

// Unlike a full load, this keeps the messages and goes on with the session and answer counters of
// the load before, so the new chapter follows the ones already replayed.
std::optional<ChatHistoryLoaderResult> ChatHistoryLoader::TryLoadNextChapterIfExists(int chapterNumberToLoad) {
    if (chapterNumberToLoad > _chaptersAmount) return std::nullopt;
    return LoadOrChangeNothing([&] { return LoadChapter(chapterNumberToLoad, true); });
}

std::optional<StoryChapterManifest> ChatHistoryLoader::LoadChapterManifest(int chapterNumber) const {
    if (chapterNumber > _chaptersAmount) return std::nullopt;
    return _chatResourceLoader.LoadManifest(_character, chapterNumber);
}

// Errors of the story are only logged by the handler; LoadChapter asks the story for a failure
// once the replay is through.
std::shared_ptr<Story> ChatHistoryLoader::LoadStory(int chapterNumber) const {
    const auto story = std::make_shared<Story>(_chatResourceLoader.LoadStoryAsset(_character, chapterNumber));
    story->AddErrorHandler([](std::string_view message, StoryErrorType type) {
        Tirvo::LogError(fmt::format("Ink error, error type = {}, message = {}", NameOf(type), message), LogChannel);
    });
    InkStoryUtil::SetNames(*story, _character, _playerName);
    return story;
}

ChatHistoryLoaderResult ChatHistoryLoader::LoadChapter(int chapterNumber, bool isInProgress) {
    ChatHistoryLoaderResult result{LoadStory(chapterNumber),
                                   _chatResourceLoader.LoadManifest(_character, chapterNumber), chapterNumber};
    // Called for its effect: it selects the record, or creates it, and ChapterHistory() refers to
    // that selection from here on. Without it the replay would work on the chapter selected
    // before.
    _history.GetChatHistoryData(std::to_string(chapterNumber));
    ChatChapterHistoryData& chapter = ChapterHistory();
    chapter.TryMigrateChapterHistory();
    // The manifest of a new version can arrive before its story, for example without a connection. Until the story has
    // arrived, too, the old version continues.
    const bool isUpdated = chapter.version < result.Manifest.version &&
                           !result.CurrentStory->IsOwnState(chapter.incState.value_or("")) &&
                           !_chatResourceLoader.IsStoryOutdated(_character, chapterNumber);
    // A restart needs all of this at once: the chapter is in progress and has begun, the manifest
    // is newer, the saved state isn't the loaded story's own, and the story isn't outdated.
    // Finished chapters are replayed with the record they have.
    if (isInProgress && !chapter.IsNewChat() && isUpdated) {
        ResetLastChapter(result.Manifest.version);
        result.ResetStatus = ChapterResetStatus::Full;
    }
    // Also after a restart, because the chapter is played in this version from here on.
    if (chapter.IsNewChat()) chapter.version = result.Manifest.version;

    std::unique_ptr<IChoiceProcessor> answers;
    if (isInProgress) {
        answers = std::make_unique<CurrentChapterChoiceProcessor>(chapter);
    } else {
        answers = std::make_unique<CompletedChapterChoiceProcessor>(chapter);
    }
    // Judged after a possible reset, so a chapter that begins again isn't taken for one in a wait.
    // When this is true, the replay may go beyond the saved steps to show lines that were added.
    const bool isOver = !isInProgress || chapter.IsCompleted() || IsSessionOver();
    const bool isWhole = ReplayChapter(*result.CurrentStory, *answers, isOver);
    // Checked before the outcome is written to the record. The error reaches LoadOrChangeNothing,
    // which also undoes a reset made above.
    if (result.CurrentStory->HasFailed()) throw Error(fmt::format("chapter {} is broken", chapterNumber));
    // The replay met a choice without a saved answer too early. With 12 saved steps and a stop
    // after 9, the record goes back to 9, keeps the story's state at that choice and loses its
    // completion date, so the chapter goes on from there.
    if (!isWhole) {
        chapter.lastMessageIndex = _currentMessageIndex;
        chapter.incState = result.CurrentStory->SaveState();
        chapter.completedDate = {};
        result.ResetStatus = ChapterResetStatus::Partial;
    }
    answers->Finish();
    // Added lines can carry the replay past the saved number. The number isn't lowered here,
    // because LoadAllChapters compares the two to notice a chapter that has become shorter.
    if (isInProgress) chapter.lastMessageIndex = std::max(chapter.lastMessageIndex, _currentMessageIndex);
    result.CurrentSessionId = _currentSessionId;
    result.CurrentSelectNumber = _currentSelectNumber;
    return result;
}

// The event reads the old version from the record after the reset, so LoadChapter may write the
// new version only when this has returned.
void ChatHistoryLoader::ResetLastChapter(const Version& newVersion) {
    ChatChapterHistoryData& chapter = ChapterHistory();
    chapter.Reset();
    Game::AnalyticsController()->SendEvent("chat_history_wiped", {{"character_id", _character.Id},
                                                                  {"group_id", _character.GroupId},
                                                                  {"chapter_number", chapter.chapterId},
                                                                  {"old_version", chapter.version.ToString()},
                                                                  {"new_version", newVersion.ToString()}});
}

// Takes lines as long as the story can continue, and otherwise answers the offered choices. The
// steps are counted in _currentMessageIndex and compared with the saved number, which stays
// unchanged here.
bool ChatHistoryLoader::ReplayChapter(Story& story, IChoiceProcessor& answers, bool isOver) {
    const int steps = _history.CurrentMessageIndex();
    _currentMessageIndex = 0;
    _isOnNewGround = false;
    // With no saved steps the loop may not run at all, so a chapter without content has to be
    // caught before it.
    if (steps == 0 && !IsMoreToSay(story)) throw Error("the chapter has no line");
    // A chapter may have gained lines before the player's position. Choices with a saved answer aren't offered again.
    while (_currentMessageIndex < steps || answers.HasMore() || (isOver && IsMoreToSay(story))) {
        // A chapter that loops would never end.
        if (_currentMessageIndex == steps + InkStoryUtil::MostSkippedLines) return true;
        if (story.CanContinue()) {
            ReplayLine(story);
            // The line that opens the unreached session has been taken from the story by now. The
            // result is true although steps may be missing; LoadAllChapters then lowers the saved
            // number and replays up to the line before.
            if (_isOnNewGround) return true;
            continue;
        }
        // The story has ended while steps or answers were still expected. That is accepted for a
        // chapter that has become shorter, but not for one that gave no step at all.
        if (story.CurrentChoices().empty()) {
            if (_currentMessageIndex == 0) throw Error("the chapter has no line");
            Tirvo::LogError("force message index increase for character with id " + _character.Id, LogChannel);
            return true;
        }
        ChoicesCmdDataVO offered = BaseChoicesParser::Parse(story.CurrentChoices());
        const auto place = answers.TrySelectChoice(offered.choices);
        // An open choice is a regular place to stop once all steps are done: 12 of 12 gives true,
        // 9 of 12 gives false and makes LoadChapter cut the record back.
        if (!place) return _currentMessageIndex >= steps;
        InkChoiceVO& chosen = offered.choices[*place];
        // The index has to be read before the choice is moved into the message.
        story.Choose(chosen.choiceIndex);
        _history.AddMessageToHistory(ChatMessage::OfAnswer(std::move(chosen)), ChatMessageSource::Load);
        ++_currentSelectNumber;
        ++_currentMessageIndex;
    }
    // Without saved steps, the last answer among the messages could belong to the previous
    // chapter.
    if (steps > 0) LookAheadForReaction(story);
    return true;
}

/// True during a wait, and after it until the next message.
bool ChatHistoryLoader::IsSessionOver() const {
    const ChatChapterHistoryData& chapter = ChapterHistory();
    if (chapter.IsNewChat()) return false;  // the wait before it belongs to the previous chapter
    return chapter.nextOnlineDate != Date{} || _history.HasSessionTransition(_history.GetAchievedSessionId());
}

/// Whether a message follows before the end of the chapter, or before a session that was never reached.
bool ChatHistoryLoader::IsMoreToSay(Story& story) const {
    // Looking ahead really runs the story, so its state is put back at the end. The empty callback
    // keeps reactions found on the way out of the history.
    const std::string place = story.SaveState();
    bool isMore = false;
    while (!isMore && story.CanContinue()) {
        const auto line = ChatLine::Take(story, [](const MessageMetadata&) {});
        if (!line) break;
        const MessageMetadata& tags = line->Message.Metadata;
        // Other service lines are no step, so they alone don't make the replay go on.
        isMore = line->What != ChatLine::Kind::Service || tags.ContainsTag(MessageMetadata::START_CUTSCENE);
        // What follows belongs to a later session, so the search ends here even if nothing was
        // found.
        if (tags.ContainsTag(MessageMetadata::STATUS_OFFLINE)) break;
        if (tags.ContainsTag(MessageMetadata::STATUS_ONLINE) && IsNewGround(TagsUtil::TryParseSessionId(story))) break;
    }
    isMore |= !story.CurrentChoices().empty();
    story.LoadState(place);
    return isMore;
}

// A message is one step. A reaction is merged into the last answer by the callback and isn't
// counted, and service lines count only through their cutscenes.
void ChatHistoryLoader::ReplayLine(Story& story) {
    auto line = ChatLine::Take(story, [this](const MessageMetadata& tags) { _history.AddReactionToLastAnswer(tags); });
    if (!line) return;
    if (line->What == ChatLine::Kind::Service) return ProcessServiceMessageTags(story, line->Message.Metadata);
    _history.AddMessageToHistory(std::move(line->Message), ChatMessageSource::Load);
    ++_currentMessageIndex;
}

/// When the last step was an answer, the reaction to it follows the line at which the replay has to stop.
void ChatHistoryLoader::LookAheadForReaction(Story& story) {
    // Only an answer at the very end qualifies: with 5 messages it must have index 4.
    if (!story.CanContinue() || _history.FindLastAnswer() != _history.MessagesCount() - 1) return;
    const std::string place = story.SaveState();
    // The line itself is dropped and the state put back, so the live chat still gets to show it.
    ChatLine::Take(story, [this](const MessageMetadata& tags) { _history.AddReactionToLastAnswer(tags); });
    story.LoadState(place);
}

void ChatHistoryLoader::ProcessServiceMessageTags(Story& story, const MessageMetadata& metadata) {
    for (const MessageMetadata::Tag& tag : metadata.Tags()) {
        if (tag.Name == MessageMetadata::STATUS_ONLINE) ProcessStatusOnline(story);
        if (tag.Name != MessageMetadata::START_CUTSCENE) continue;
        // The live chat doesn't count a date without an id, either.
        const auto id = metadata.TryGetArgumentForTag(MessageMetadata::CUTSCENE_ID);
        if (!id) continue;
        if (CutsceneData* date = Game::CutsceneManager()->GetOrNew(_character, *id)) date->PassBy();
        // The story moves past the date, which then counts as one step, just as
        // HandleCutsceneFinish counts it in the live chat. Without this the replay would stop at a
        // different line.
        InkStoryUtil::SkipCutscene(story, metadata);
        ++_currentMessageIndex;
    }
}

/// An old save doesn't say how far the player has come.
bool ChatHistoryLoader::IsNewGround(std::optional<int> session) const {
    // Before the first step the result is false, so a chapter may open with a new session. Later,
    // with 4 as the highest session reached, 5 is new ground and 4 isn't; a missing number counts
    // as 0.
    return _currentMessageIndex > 0 && _history.GetAchievedSessionId() != -1 &&
           session.value_or(0) > _history.GetAchievedSessionId();
}

void ChatHistoryLoader::ProcessStatusOnline(const Story& story) {
    const auto session = TagsUtil::TryParseSessionId(story);
    if (!session) return;
    // When a line was removed from the chapter, the replay would otherwise run into the next session and skip the wait.
    _isOnNewGround = IsNewGround(session);
    if (_isOnNewGround) return;
    // The marker tells how the wait after the old session ended, so it is added before the number
    // changes: on the way from 2 to 3 it is looked up for 2.
    if (*session != _currentSessionId) _history.AddTransitionMarker(_currentSessionId, ChatMessageSource::Load);
    _currentSessionId = *session;
    if (*session == 1) _history.AddMessageToHistory(ChatMessageType::AgeWarning, ChatMessageSource::Load);
}

#pragma once

#include "game/Content/Model/Story/StoryChapterManifest.h"

#include <memory>

class CharacterInfo;
class ChatHistoryManager;
class IChatResourceLoader;
class IChoiceProcessor;
class MessageMetadata;
class Story;
struct ChatChapterHistoryData;

enum class ChapterResetStatus {
    NoReset = 0,
    Partial = 1,  ///< cut back to an answer that has to be given again
    Full = 2      ///< there is a newer version of the chapter, so it begins again
};

/// A chapter at the position at which the player left it.
struct ChatHistoryLoaderResult {
    std::shared_ptr<Story> CurrentStory;
    StoryChapterManifest Manifest;
    int CurrentChapterNumber = 0;
    int CurrentSessionId = 0;
    int CurrentSelectNumber = 0;  ///< the number of chosen answers
    ChapterResetStatus ResetStatus = ChapterResetStatus::NoReset;
};

/// Rebuilds a conversation: plays every chapter again with the saved answers, up to the saved number of steps, or
/// further where lines have been added. It stops right behind the last step, so the live chat meets the service lines
/// that follow it once more.
class ChatHistoryLoader {
public:
    static constexpr const char* LogChannel = "ChatHistoryLoader";

    ChatHistoryLoader(const CharacterInfo& character, int chaptersAmount, ChatHistoryManager& chatHistoryManager,
                      std::string playerName, const IChatResourceLoader& chatResourceLoader);

    /// Raises an error, and changes no record, when a chapter can't be loaded or is broken. A story that was completed
    /// is never cut back for a new version.
    ChatHistoryLoaderResult LoadChatHistory(bool isStoryCompleted = false);
    /// Selects the chapter. Empty when there is no such chapter.
    std::optional<ChatHistoryLoaderResult> TryLoadNextChapterIfExists(int chapterNumberToLoad);
    std::optional<StoryChapterManifest> LoadChapterManifest(int chapterNumber) const;
    /// The record of the chapter that was loaded last.
    ChatChapterHistoryData& ChapterHistory() const;

private:
    template <class Work>
    auto LoadOrChangeNothing(Work load);
    ChatHistoryLoaderResult LoadAllChapters(bool isStoryCompleted);
    ChatHistoryLoaderResult LoadChapter(int chapterNumber, bool isInProgress);
    std::shared_ptr<Story> LoadStory(int chapterNumber) const;
    void ResetLastChapter(const Version& newVersion);
    /// A finished chapter is replayed to its end, also when it has become longer. False when the replay stops at a
    /// choice without a saved answer.
    bool ReplayChapter(Story& story, IChoiceProcessor& answers, bool isOver);
    bool IsSessionOver() const;
    bool IsMoreToSay(Story& story) const;
    bool IsNewGround(std::optional<int> session) const;
    void ReplayLine(Story& story);
    void ProcessServiceMessageTags(Story& story, const MessageMetadata& metadata);
    void ProcessStatusOnline(const Story& story);
    void LookAheadForReaction(Story& story);

    const CharacterInfo& _character;
    int _chaptersAmount;
    ChatHistoryManager& _history;
    std::string _playerName;
    const IChatResourceLoader& _chatResourceLoader;
    int _currentMessageIndex = 0;
    int _currentSessionId = 1;
    int _currentSelectNumber = 0;
    bool _isOnNewGround = false;
};

#pragma once

#include "engine/Core/Event.h"
#include "game/Chat/InkSave/ChatChapterHistoryData.h"
#include "game/Chat/InkSave/ChatMessage.h"

#include <deque>

class IStorage;
class ISynchronization;
struct ChatHistoryData;

/// The conversation with one character: its saved history, and its messages while the chat is open. One chapter is
/// selected; functions for a chapter raise an error while none is.
class ChatHistoryManager : public Referable {
public:
    using Message = ChatMessage;
    using MessageType = ChatMessageType;
    using MessageSource = ChatMessageSource;
    static constexpr const char* LogChannel = "ChatHistoryManager";

    /// Raises an error when the saved history can't be read. The synchronisation may be null.
    ChatHistoryManager(std::string characterId, IStorage& storage, ISynchronization* synchronization);

    static std::string GetSaveSuffix(const std::string& characterId) { return "." + characterId; }
    std::string GetSynchronizationId() const;

    // The messages, in the order in which they are shown. Their addresses stay valid until the next replay.
    const std::deque<Message>& ChatHistory() const { return _messages; }
    int MessagesCount() const { return static_cast<int>(_messages.size()); }
    void AddMessageToHistory(Message message, MessageSource source);
    /// Adds a notice.
    void AddMessageToHistory(MessageType type, MessageSource source) { AddMessageToHistory(Message{type}, source); }
    void ClearMessages() { _messages.clear(); }
    static bool IsPlayerOrNpcMessage(const Message& message);
    /// Counts a message as a step. Called before it is added.
    void RegisterMessageIfRequired(const Message& message);
    /// A date is one step, whether it was played or skipped.
    void HandleCutsceneFinish() {
        ++Chapter().lastMessageIndex;
        RequireSynchronization(false);
    }
    void DebugIncreaseMessageIndex() { ++Chapter().lastMessageIndex; }
    /// The index of the message, or -1.
    int FindLastAnswer() const;
    /// Adds the tags of a reaction to the last answer. False when that changes nothing.
    bool AddReactionToLastAnswer(const MessageMetadata& tags);

    Event<const Message&, MessageSource> OnMessageAdded;

    // All chapters.
    ChatHistoryData& GetChatHistoryData() const { return *_chatHistoryData; }
    /// Selects this chapter, and begins its record when there is none.
    ChatHistoryData& GetChatHistoryData(const std::string& chapterId);
    int GetPlayedChaptersCount() const;
    void ResetHistory();
    void DeleteSaves();
    void TryMigrate(int currentSessionId);
    int GetAchievedSessionId() const;
    /// Keeps the higher number.
    void SetAchievedSessionId(int sessionId);
    /// Whether the wait after this session is over.
    bool HasSessionTransition(int sessionId) const { return FindSessionTransition(sessionId); }
    /// Also works while no chapter is selected.
    void SetSessionTransition(int currentSessionNumber, SessionTransitionType transitionType);
    /// Adds the message that shows how that wait has ended, if there is one and it isn't the last message already.
    void AddTransitionMarker(int sessionId, MessageSource source);

    /// A copy of all records, and the selected chapter.
    struct Snapshot {
        std::vector<ChatChapterHistoryData> Chapters;
        std::string SelectedId;
    };
    Snapshot TakeSnapshot() const;
    void Restore(const Snapshot& earlier);

    // The selected chapter.
    ChatChapterHistoryData& Chapter() const;
    /// These four also work while no chapter is selected.
    bool IsNewChat() const { return !_chapterHistory || _chapterHistory->IsNewChat(); }
    std::string CurrentChapterId() const { return _chapterHistory ? _chapterHistory->chapterId : ""; }
    Date StartInactiveDate() const { return _chapterHistory ? _chapterHistory->startInactiveDate : Date{}; }
    Date NextOnlineDate() const { return _chapterHistory ? _chapterHistory->nextOnlineDate : Date{}; }
    int CurrentMessageIndex() const { return Chapter().lastMessageIndex; }
    /// Also requests an upload.
    void SaveInkState(std::string incStateJson, bool synchronizeImmediately);
    void SaveUserChoiceToHistory(const std::string& choiceId) { Chapter().userChoiceIndexes.push_back(choiceId); }
    void AddPaidChoiceId(const std::string& choiceId) { Chapter().GetPaidChoiceIndices().insert(choiceId); }
    const std::set<std::string>& GetPaidChoices() const { return Chapter().GetPaidChoiceIndices(); }
    bool IsChoiceAlreadyPurchased(const std::string& choiceId) const { return GetPaidChoices().contains(choiceId); }
    void SaveChapterCompleted(Date date) {
        Chapter().SaveChapterCompletedDate(date);
        RequireSynchronization(false);
    }
    void SaveNextOnlineDate(Date date) {
        Chapter().SaveNextOnlineDate(date);
        RequireSynchronization(false);
    }
    /// False for the steps that were played before a reset.
    bool ShouldProgressBeGivenDependsOnMessageIndex() const;

    // The player's emoji, by the save ids of their messages.
    const DynamicEmojiMessageData* GetDynamicEmojiDataById(std::string_view id) const;
    bool HasEmojiPreviousChoices(std::string_view id) const;
    /// "" removes the emoji and ends the offer.
    void SaveEmoji(const std::string& id, const std::string& emojiName);
    void SaveEmojiChoiceArguments(const std::string& saveId, const std::string& emojiChoiceArguments);
    /// Offers that have expired.
    std::vector<DynamicEmojiMessageData> GetOldPlayerEmojies() const;

private:
    /// Called with each change. Progress and waits are uploaded separately, and another phone must not get them without
    /// the line that gave them.
    void RequireSynchronization(bool important) const;
    SessionTransitionData* FindSessionTransition(int sessionId) const;
    ChatChapterHistoryData* FindChapterOfEmoji(std::string_view id) const;

    std::string _characterId;
    ISynchronization* _synchronization;
    std::shared_ptr<ChatHistoryData> _chatHistoryData;
    ChatChapterHistoryData* _chapterHistory = nullptr;
    std::deque<Message> _messages;
};

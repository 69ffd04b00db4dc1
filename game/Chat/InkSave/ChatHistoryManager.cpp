/*
 * Holds the saved chapter records of one character together with the messages of the open chat.
 * The two are changed separately: adding a message stores and announces it, while registering it
 * counts the step in the selected record. A chapter has to be selected through GetChatHistoryData
 * with an id before the functions that go through Chapter() can work; session transitions are
 * searched in all records instead. The selection is a plain pointer into the shared history, so
 * whatever removes records must also renew or clear it.
 */
#include "game/Chat/InkSave/ChatHistoryManager.h"

#include "game/Chat/InkSave/ChatHistoryData.h"
#include "game/DataClasses/Chat/ChatSettings.h"
#include "game/Extensions/CollectionExtensions.h"
#include "game/Synchronization/ISynchronization.h"
#include "game/Utils/Tirvo.h"

// The history is fetched with the member _characterId, because the parameter has already been
// moved from. This relies on _characterId being declared before _chatHistoryData.
ChatHistoryManager::ChatHistoryManager(std::string characterId, IStorage& storage, ISynchronization* synchronization)
    : _characterId(std::move(characterId)),
      _synchronization(synchronization),
      _chatHistoryData(storage.GetOrNew<ChatHistoryData>(GetSaveSuffix(_characterId))) {}

std::string ChatHistoryManager::GetSynchronizationId() const {
    return ChatHistoryData::SaveName + GetSaveSuffix(_characterId);
}

void ChatHistoryManager::RequireSynchronization(bool important) const {
    // Without a synchronisation the request is simply dropped.
    if (_synchronization) _synchronization->RequireSynchronization(important, {GetSynchronizationId()});
}

// Messages --------------------------------------------------------------------------------------------------------

void ChatHistoryManager::AddMessageToHistory(Message message, MessageSource source) {
    // The type is assigned before the message is stored, so listeners and FindLastAnswer see the
    // final one.
    message.AssignMessageType();
    // Listeners get the stored message, not the parameter. Adding to the end of a deque leaves
    // references to earlier messages valid.
    OnMessageAdded(_messages.emplace_back(std::move(message)), source);
}

bool ChatHistoryManager::IsPlayerOrNpcMessage(const Message& message) {
    // Depends on the order of the message types: whatever is declared up to NpcMessage counts as a
    // step, so a new type has to be placed on the right side of it.
    return message.SettledType() <= MessageType::NpcMessage;
}

void ChatHistoryManager::RegisterMessageIfRequired(const Message& message) {
    if (!IsPlayerOrNpcMessage(message)) return;
    ChatChapterHistoryData& chapter = Chapter();
    // Raised before the offer is set up, so the offer gets the number of its own message: after 6
    // steps, this message and its offer have 7.
    ++chapter.lastMessageIndex;
    RequireSynchronization(false);
    const auto offer = message.Metadata.TryGetArgumentForTag(MessageMetadata::PLAYER_EMOJI);
    if (!offer) return;
    const std::string id = ChatHistoryMessageExtensions::GetSaveIdForMessage(message);
    // A save id that is already known keeps its entry, which is then set up again instead of being
    // doubled.
    if (!chapter.GetEmojiMessageData(id)) chapter.emojisMessageData.push_back({id});
    // Looked up once more, because the entry may just have been added and adding can move the
    // others in memory.
    chapter.GetEmojiMessageData(id)->Init(chapter.lastMessageIndex, *offer);
}

int ChatHistoryManager::FindLastAnswer() const {
    int index = MessagesCount() - 1;
    while (index >= 0 && _messages[index].Type != MessageType::UserChoice)
        --index;
    return index;
}

bool ChatHistoryManager::AddReactionToLastAnswer(const MessageMetadata& tags) {
    const int index = FindLastAnswer();
    return index >= 0 && _messages[index].Metadata.Merge(tags);
}

// Chapters --------------------------------------------------------------------------------------------------------

ChatChapterHistoryData& ChatHistoryManager::Chapter() const {
    if (!_chapterHistory) throw Error("no chapter of " + _characterId + " is selected");
    return *_chapterHistory;
}

ChatHistoryData& ChatHistoryManager::GetChatHistoryData(const std::string& chapterId) {
    // The records are held by shared pointers, so this address stays valid when the list of
    // chapters grows later.
    _chapterHistory = &_chatHistoryData->EnsureChapterHistoryWithId(chapterId);
    return *_chatHistoryData;
}

int ChatHistoryManager::GetPlayedChaptersCount() const {
    return _chatHistoryData->GetPlayedChaptersCount();
}

// The records stay in the list and the selection stays valid; only their contents are reset,
// unlike in DeleteSaves.
void ChatHistoryManager::ResetHistory() {
    for (const auto& chapter : _chatHistoryData->chaptersHistory)
        chapter->Reset();
    RequireSynchronization(false);
}

void ChatHistoryManager::DeleteSaves() {
    // Cleared first, because the record it points to may be destroyed with the list. Until a
    // chapter is selected again, Chapter() raises an error.
    _chapterHistory = nullptr;
    _chatHistoryData->chaptersHistory.clear();
    RequireSynchronization(false);
}

void ChatHistoryManager::TryMigrate(int currentSessionId) {
    for (const auto& chapter : _chatHistoryData->chaptersHistory)
        chapter->TryMigrateChapterHistory();
    // -1 means that the save doesn't know the highest session yet. A known number isn't touched.
    if (GetAchievedSessionId() == -1) SetAchievedSessionId(currentSessionId);
}

int ChatHistoryManager::GetAchievedSessionId() const {
    return _chatHistoryData->achievedSessionId;
}

void ChatHistoryManager::SetAchievedSessionId(int sessionId) {
    _chatHistoryData->achievedSessionId = std::max(GetAchievedSessionId(), sessionId);
}

ChatHistoryManager::Snapshot ChatHistoryManager::TakeSnapshot() const {
    // The records are copied by value rather than by pointer, so later changes to the live ones
    // don't reach the snapshot.
    Snapshot now{.SelectedId = CurrentChapterId()};
    for (const auto& chapter : _chatHistoryData->chaptersHistory)
        now.Chapters.push_back(*chapter);
    return now;
}

// Writes the old contents into the existing records, so pointers to them stay valid. It expects
// that chapters were only added at the end since the snapshot: with 3 copied and 4 present, the
// fourth is cut off and the first 3 are overwritten. After a removal, resize would add null
// pointers, which the loop dereferences.
void ChatHistoryManager::Restore(const Snapshot& earlier) {
    auto& chapters = _chatHistoryData->chaptersHistory;
    chapters.resize(earlier.Chapters.size());
    for (std::size_t i = 0; i < chapters.size(); ++i)
        *chapters[i] = earlier.Chapters[i];
    // The selected record may be the one just cut off, so the selection is looked up again by its
    // id and becomes null when there is no match.
    _chapterHistory = _chatHistoryData->GetChapterHistoryWithId(earlier.SelectedId);
}

void ChatHistoryManager::SaveInkState(std::string incStateJson, bool synchronizeImmediately) {
    Chapter().incState = std::move(incStateJson);
    RequireSynchronization(synchronizeImmediately);
}

bool ChatHistoryManager::ShouldProgressBeGivenDependsOnMessageIndex() const {
    const ChatChapterHistoryData& chapter = Chapter();
    // With a maximum of 20 from before a reset, steps up to 20 give false and step 21 gives true.
    // A maximum of 0 sets no limit.
    return chapter.maxAchivedMessageIndex == 0 || chapter.maxAchivedMessageIndex < chapter.lastMessageIndex;
}

// Between sessions ------------------------------------------------------------------------------------------------

void ChatHistoryManager::AddTransitionMarker(int sessionId, MessageSource source) {
    const SessionTransitionData* transition = FindSessionTransition(sessionId);
    // Other ways in which a wait can end leave no message in the chat.
    if (!transition || !(transition->IsBlowKiss() || transition->IsPaidSessionPurchased())) return;
    const MessageType marker = transition->IsBlowKiss() ? MessageType::BlowKiss : MessageType::PaidSessionPurchased;
    if (!_messages.empty() && _messages.back().Type == marker) return;
    AddMessageToHistory(marker, source);
}

/// Session numbers continue through all chapters, and a wait between two chapters may be saved in either of them.
SessionTransitionData* ChatHistoryManager::FindSessionTransition(int sessionId) const {
    for (const auto& chapter : _chatHistoryData->chaptersHistory)
        if (SessionTransitionData* transition = chapter->TryGetSessionTransitionData(sessionId)) return transition;
    return nullptr;
}

void ChatHistoryManager::SetSessionTransition(int currentSessionNumber, SessionTransitionType transitionType) {
    RequireSynchronization(false);
    // A session that already has an entry, in whichever chapter, gets the new type there, so this
    // function doesn't add a second one.
    if (SessionTransitionData* known = FindSessionTransition(currentSessionNumber)) {
        known->type = transitionType;
        return;
    }
    // The record is chosen by the number of played chapters and not by the selection: with
    // chapters 1 and 2 played and 3 untouched, it is "2". When that record doesn't exist, nothing
    // is stored.
    ChatChapterHistoryData* chapter =
        _chatHistoryData->GetChapterHistoryWithId(std::to_string(GetPlayedChaptersCount()));
    if (chapter) chapter->sessionTransitionData.push_back({currentSessionNumber, transitionType});
}

// Emoji -----------------------------------------------------------------------------------------------------------

/// An offer at the end of a chapter stays open while the next chapter is selected.
ChatChapterHistoryData* ChatHistoryManager::FindChapterOfEmoji(std::string_view id) const {
    // The selected chapter goes first and only the one directly before it is searched as well;
    // offers from older chapters are no longer found.
    if (Chapter().GetEmojiMessageData(id)) return &Chapter();
    ChatChapterHistoryData* before = _chatHistoryData->TryGetPreviousChapter(Chapter());
    return before && before->GetEmojiMessageData(id) ? before : nullptr;
}

const DynamicEmojiMessageData* ChatHistoryManager::GetDynamicEmojiDataById(std::string_view id) const {
    ChatChapterHistoryData* chapter = FindChapterOfEmoji(id);
    return chapter ? chapter->GetEmojiMessageData(id) : nullptr;
}

bool ChatHistoryManager::HasEmojiPreviousChoices(std::string_view id) const {
    const DynamicEmojiMessageData* message = GetDynamicEmojiDataById(id);
    return message && message->HasPreviousChoices();
}

void ChatHistoryManager::SaveEmoji(const std::string& id, const std::string& emojiName) {
    ChatChapterHistoryData* chapter = FindChapterOfEmoji(id);
    if (!chapter) return;
    RequireSynchronization(false);
    DynamicEmojiMessageData& message = *chapter->GetEmojiMessageData(id);
    message.SetEmoji(emojiName);
    // Asked after the emoji was set, because the change decides whether the offer still has
    // choices to keep.
    if (message.HasPreviousChoices()) return;
    // The reference points into the vector, so its distance from the first element is its index:
    // the third entry gives 2. The reference must not be used after the erase.
    chapter->emojisMessageData.erase(chapter->emojisMessageData.begin() +
                                     (&message - chapter->emojisMessageData.data()));
}

void ChatHistoryManager::SaveEmojiChoiceArguments(const std::string& saveId, const std::string& emojiChoiceArguments) {
    ChatChapterHistoryData* chapter = FindChapterOfEmoji(saveId);
    if (!chapter) return Tirvo::LogError("Unable to save emoji choice, message not found, saveId = " + saveId);
    chapter->GetEmojiMessageData(saveId)->emojiChoiceArguments = emojiChoiceArguments;
}

std::vector<DynamicEmojiMessageData> ChatHistoryManager::GetOldPlayerEmojies() const {
    // At step 50 with a limit of 10 this is 40: an offer from step 39 has expired, one from step
    // 40 hasn't. Offers without saved choice arguments are left out, and only the selected chapter
    // is searched.
    const int oldest = CurrentMessageIndex() - ChatSettings::Current().MessagesUntilEmojiExpires;
    return Where(Chapter().emojisMessageData, [=](const DynamicEmojiMessageData& message) {
        return message.messageIndex < oldest && !message.emojiChoiceArguments.value_or("").empty();
    });
}

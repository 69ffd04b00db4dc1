/*
 * Changes the saved progress of a chapter and of its emoji messages. A reset clears the position
 * and the answers but keeps what must survive a replay: bought answers, emoji picked before and
 * the furthest step. Each of these has to be saved before its source is cleared.
 */
#include "game/Chat/InkSave/ChatChapterHistoryData.h"

#include "game/Extensions/CollectionExtensions.h"
#include "game/Game.h"
#include "game/Managers/TimeManager.h"

bool DynamicEmojiMessageData::AddChoice(const std::string& picked) {
    // An empty pick stands for no emoji and is never recorded.
    if (picked.empty()) return false;
    if (!choices) choices.emplace();
    return AddIfNotPresent(*choices, picked);
}

void DynamicEmojiMessageData::SetEmoji(const std::string& picked) {
    emoji = picked.empty() ? std::nullopt : std::optional(picked);
    emojiChoiceArguments.reset();
    AddChoice(picked);
}

void DynamicEmojiMessageData::Init(int index, std::string arguments) {
    messageIndex = index;
    emojiChoiceArguments = std::move(arguments);
    emoji.reset();
}

void DynamicEmojiMessageData::Reset() {
    // Records the current emoji before it is cleared, in case `choices` lacks it.
    AddChoice(emoji.value_or(""));
    SetEmoji("");
}

std::set<std::string>& ChatChapterHistoryData::GetPaidChoiceIndices() {
    // Creates an empty set if there is none, after which `TryMigrateChapterHistory` does nothing.
    // An old save must therefore be migrated first.
    return paidChoiceIndices ? *paidChoiceIndices : paidChoiceIndices.emplace();
}

void ChatChapterHistoryData::SaveChapterCompletedDate(Date date) {
    if (!IsCompleted()) completedDate = date;
}

void ChatChapterHistoryData::SaveNextOnlineDate(Date date) {
    nextOnlineDate = date;
    startInactiveDate = Game::TimeManager()->Now();
}

DynamicEmojiMessageData* ChatChapterHistoryData::GetEmojiMessageData(std::string_view id) {
    return TryGetFirst(emojisMessageData, [=](const DynamicEmojiMessageData& message) { return message.id == id; });
}

SessionTransitionData* ChatChapterHistoryData::TryGetSessionTransitionData(int sessionId) {
    return TryGetFirst(sessionTransitionData,
                       [=](const auto& transition) { return transition.sessionId == sessionId; });
}

void ChatChapterHistoryData::Reset() {
    TryMigrateChapterHistory();  // otherwise an old save would lose its bought answers
    incState = "";
    userChoiceIndexes.clear();
    sessionTransitionData.clear();
    startInactiveDate = nextOnlineDate = completedDate = {};
    // Must precede the zeroing below. A maximum of 12 stays 12 after a replay up to step 7, and
    // becomes 20 after one up to step 20.
    maxAchivedMessageIndex = std::max(maxAchivedMessageIndex, lastMessageIndex);
    lastMessageIndex = 0;
    for (DynamicEmojiMessageData& message : emojisMessageData)
        message.Reset();
}

void ChatChapterHistoryData::TryMigrateChapterHistory() {
    if (!paidChoiceIndices) paidChoiceIndices.emplace(userChoiceIndexes.begin(), userChoiceIndexes.end());
}

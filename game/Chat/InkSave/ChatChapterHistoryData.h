#pragma once

#include "engine/Core/Date.h"
#include "game/Chat/InkSave/SessionTransitionData.h"
#include "game/Chat/InkSave/Version.h"

#include <set>
#include <vector>

/// A message to which the player may react with an emoji.
struct DynamicEmojiMessageData {
    std::string id;
    int messageIndex = 0;                             ///< the step of the chapter at which the message was added
    std::optional<std::string> emojiChoiceArguments;  ///< the offered emoji, while the offer is open
    std::optional<std::string> emoji;
    std::optional<std::vector<std::string>> choices;  ///< all that were ever picked; only the first one gives progress

    bool AddChoice(const std::string& picked);
    /// Ends the offer; "" for no emoji.
    void SetEmoji(const std::string& picked);
    bool HasPreviousChoices() const { return choices && !choices->empty(); }
    void Init(int index, std::string arguments);
    void Reset();

    RECORD(DynamicEmojiMessageData, id, messageIndex, emojiChoiceArguments, emoji, choices)
};

/// All that is saved of a chapter: the answers, and how many steps were played. Its dates are local ones.
struct ChatChapterHistoryData {
    ChatChapterHistoryData() = default;
    explicit ChatChapterHistoryData(std::string id) : chapterId(std::move(id)), paidChoiceIndices(std::in_place) {}

    Version version = Version::Default;  ///< of the chapter when it was played
    std::string chapterId;               ///< its number
    std::optional<std::string> incState;
    std::vector<std::string> userChoiceIndexes;  ///< ids, in spite of the name
    std::vector<DynamicEmojiMessageData> emojisMessageData;
    std::vector<SessionTransitionData> sessionTransitionData;
    /// A step is a line, an answer, a photo, a voice message or a whole date.
    int lastMessageIndex = 0;
    int maxAchivedMessageIndex = 0;  ///< before the last reset
    Date startInactiveDate;
    Date nextOnlineDate;
    Date completedDate;
    std::optional<std::set<std::string>> paidChoiceIndices;  ///< missing in old saves

    bool IsCompleted() const { return completedDate != Date{}; }
    bool IsNewChat() const { return lastMessageIndex < 1; }
    std::set<std::string>& GetPaidChoiceIndices();
    /// Keeps the first date.
    void SaveChapterCompletedDate(Date date);
    /// Also saves now as the beginning of the wait.
    void SaveNextOnlineDate(Date date);
    /// Null when there is none. Don't keep it.
    DynamicEmojiMessageData* GetEmojiMessageData(std::string_view id);
    SessionTransitionData* TryGetSessionTransitionData(int sessionId);

    /// Resets the chapter, to be played again. Bought answers stay bought, and steps that were reached before give no
    /// progress again.
    void Reset();
    /// In old saves every chosen answer counts as bought.
    void TryMigrateChapterHistory();

    RECORD(ChatChapterHistoryData, version, chapterId, incState, userChoiceIndexes, emojisMessageData,
           sessionTransitionData, lastMessageIndex, maxAchivedMessageIndex, startInactiveDate, nextOnlineDate,
           completedDate, paidChoiceIndices)
};

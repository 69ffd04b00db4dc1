#pragma once

#include "game/Chat/InkSave/ChatChapterHistoryData.h"
#include "game/Storage/IStorage.h"

/// What it hasn't is left out.
template <>
struct JsonForm<DynamicEmojiMessageData> {
    static Json Write(const DynamicEmojiMessageData& message);
    static void Read(const Json& json, DynamicEmojiMessageData& message);
};

/// What is saved of the conversation with one character. There is no text in it: the replay rebuilds that.
struct ChatHistoryData : IStorageOnLoadCallback {
    std::vector<std::shared_ptr<ChatChapterHistoryData>> chaptersHistory;
    int achievedSessionId = -1;  ///< the highest one ever; before it nobody has to wait again

    /// Null when there is none.
    ChatChapterHistoryData* GetChapterHistoryWithId(std::string_view chapterId) const;
    ChatChapterHistoryData& EnsureChapterHistoryWithId(const std::string& chapterId);
    ChatChapterHistoryData* TryGetPreviousChapter(const ChatChapterHistoryData& chapter) const;
    /// Up to the first one that hasn't begun.
    int GetPlayedChaptersCount() const;

    void OnLoad() override;

    RECORD(ChatHistoryData, chaptersHistory, achievedSessionId)
    SAVE_ITEM("ChatHistoryData")
};

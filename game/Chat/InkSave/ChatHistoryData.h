#pragma once

#include "game/Chat/InkSave/ChatChapterHistoryData.h"
#include "game/Storage/IStorage.h"

/// Optional members are written only when set.
template <>
struct JsonForm<DynamicEmojiMessageData> {
    static Json Write(const DynamicEmojiMessageData& message);
    static void Read(const Json& json, DynamicEmojiMessageData& message);
};

/// The saved history of the chat with one character. It contains no texts: the replay rebuilds them.
struct ChatHistoryData : IStorageOnLoadCallback {
    std::vector<std::shared_ptr<ChatChapterHistoryData>> chaptersHistory;
    int achievedSessionId = -1;  ///< the highest session ever reached; earlier ones begin without a wait

    /// Null when there is none.
    ChatChapterHistoryData* GetChapterHistoryWithId(std::string_view chapterId) const;
    ChatChapterHistoryData& EnsureChapterHistoryWithId(const std::string& chapterId);
    ChatChapterHistoryData* TryGetPreviousChapter(const ChatChapterHistoryData& chapter) const;
    /// The number of chapters before the first one that hasn't begun.
    int GetPlayedChaptersCount() const;

    void OnLoad() override;

    RECORD(ChatHistoryData, chaptersHistory, achievedSessionId)
    SAVE_ITEM("ChatHistoryData")
};

#pragma once

#include "game/Chat/InkSave/ChatHistoryManager.h"

/// Everybody gets the same history manager of a character, for as long as the chats manager lives.
struct ChatsHistoryManagersCache {
    /// Raises an error when what is saved can't be read.
    static ChatHistoryManager& GetChatHistoryManagerForCharacter(const std::string& characterId);
    static void ResetChatHistory(const std::string& characterId);
    static void RemoveChatHistory(const std::string& characterId);
    static void Clear();
};

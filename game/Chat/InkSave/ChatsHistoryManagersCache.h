#pragma once

#include "game/Chat/InkSave/ChatHistoryManager.h"

/// Keeps one history manager for each character, as long as the chats manager lives.
struct ChatsHistoryManagersCache {
    /// Raises an error when the saved history can't be read.
    static ChatHistoryManager& GetChatHistoryManagerForCharacter(const std::string& characterId);
    static void ResetChatHistory(const std::string& characterId);
    static void RemoveChatHistory(const std::string& characterId);
    static void Clear();
};

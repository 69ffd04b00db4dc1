#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Record.h"

#include <string>

enum class ChatState { Online = 0, Inactive = 1, Offline = 2, Completed = 3 };
DESCRIBE_ENUM(ChatState, Online, Inactive, Offline, Completed)

/// The player's chats, as the rest of the game knows them. The feature itself builds on this; while there is none,
/// `Game::ChatsManager()` is null.
class ChatsManager : public Referable {
public:
    /// Offline for somebody without a chat.
    virtual ChatState GetCharacterState(const std::string& characterId) const = 0;
    virtual int GetOnlineChatsNumber() const = 0;

    Event<> OnChatStatusChanged;
};

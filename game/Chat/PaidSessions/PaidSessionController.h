#pragma once

#include "engine/Core/Event.h"

class ChatBottomMenu;
class ChatConversation;
class CharacterInfo;

/// Tells whether the next session has to be bought, and offers it.
class PaidSessionController : public Referable {
public:
    PaidSessionController(CharacterInfo& character, ChatConversation& chat, ChatBottomMenu& bottomMenu)
        : _characterInfo(character), _chat(chat), _chatBottomMenu(bottomMenu) {}

    Event<> OnPaidSessionPurchased;

    /// The next session may be the first one of the next chapter.
    bool IsNextSessionPaid() const;
    void Show();

private:
    CharacterInfo& _characterInfo;
    ChatConversation& _chat;
    ChatBottomMenu& _chatBottomMenu;
};

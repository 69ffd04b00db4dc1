#pragma once

#include "engine/Core/Event.h"

class ChatBottomMenu;
class CharacterInfo;

/// Keeps the chat of a premium character closed until the character is bought or the player becomes a VIP.
class PremiumAccessController : public Referable {
public:
    PremiumAccessController(CharacterInfo& character, ChatBottomMenu& bottomMenu);

    /// Raised once for each `Show`.
    Event<> OnPremiumAccessPurchased;

    void Show();

private:
    void ShowPremiumCharacterAccessScreen();
    void ContinueChatAfterPremiumAccess();

    CharacterInfo& _characterInfo;
    ChatBottomMenu& _chatBottomMenu;
    bool _isWaiting = false;
};

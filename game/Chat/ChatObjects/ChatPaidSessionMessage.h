#pragma once

#include "game/Chat/ChatObjects/ChatSystemMessage.h"

class CharacterInfo;

/// Marks the beginning of a session that the player has bought.
class ChatPaidSessionMessage : public ChatSystemMessage {
    COMPONENT(ChatPaidSessionMessage, ChatSystemMessage)

public:
    using ChatObject::Init;
    void Init(const CharacterInfo& characterInfo);
};

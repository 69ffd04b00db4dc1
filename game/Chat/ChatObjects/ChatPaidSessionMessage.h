#pragma once

#include "game/Chat/ChatObjects/ChatSystemMessage.h"

class CharacterInfo;

/// Marks where a talk began that the player has bought.
class ChatPaidSessionMessage : public ChatSystemMessage {
    COMPONENT(ChatPaidSessionMessage, ChatSystemMessage)

public:
    using ChatObject::Init;
    void Init(const CharacterInfo& characterInfo);
};

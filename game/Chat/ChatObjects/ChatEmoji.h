#pragma once

#include "game/Chat/ChatObjects/ChatPooledView.h"

/// A reaction that hangs on a message.
class ChatEmoji : public ChatPooledView {
    COMPONENT(ChatEmoji, ChatPooledView)

public:
    /// How far it reaches below the message; the list leaves that room.
    virtual float Overhang() const { return 28; }
    /// Springs in with its sound.
    void Appear() { Pop(GetObject()); }

protected:
    static void Pop(Object& part);
};

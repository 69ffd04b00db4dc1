#pragma once

#include "game/Chat/ChatObjects/ChatPooledView.h"

/// An emoji on a message.
class ChatEmoji : public ChatPooledView {
    COMPONENT(ChatEmoji, ChatPooledView)

public:
    /// How far the emoji reaches below the message. The list leaves this space.
    virtual float Overhang() const { return 28; }
    /// Springs in with its sound.
    void Appear() { Pop(GetObject()); }

protected:
    static void Pop(Object& part);
};

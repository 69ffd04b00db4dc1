#pragma once

#include "engine/Ui/CanvasGroup.h"

/// Makes a chat deaf for a while. It hears again when all who blocked it have let go.
class ChatInputBlocker : public Component {
    COMPONENT(ChatInputBlocker, Component, _canvasGroup)

public:
    void BlockChatInput();
    void UnblockChatInput();
    /// Lets go by itself, whatever becomes of the caller.
    void BlockForSeconds(float seconds);

private:
    Ref<CanvasGroup> _canvasGroup;
    int _blocks = 0;
};

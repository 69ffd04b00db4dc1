#pragma once

#include "engine/Ui/CanvasGroup.h"

/// Blocks the touches of a chat until every block has been removed.
class ChatInputBlocker : public Component {
    COMPONENT(ChatInputBlocker, Component, _canvasGroup)

public:
    void BlockChatInput();
    void UnblockChatInput();
    /// The block ends by itself, even when the caller has been destroyed.
    void BlockForSeconds(float seconds);

private:
    Ref<CanvasGroup> _canvasGroup;
    int _blocks = 0;
};

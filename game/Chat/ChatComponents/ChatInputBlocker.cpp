/*
 * Counts the blocks, so overlapping ones don't end each other. The count stops at 0, so a surplus
 * unblock can't cancel a later block.
 */
#include "game/Chat/ChatComponents/ChatInputBlocker.h"

REGISTER_COMPONENT(ChatInputBlocker)

void ChatInputBlocker::BlockChatInput() {
    ++_blocks;
    _canvasGroup->SetCatchesTouches(false);
}

void ChatInputBlocker::UnblockChatInput() {
    _blocks = std::max(0, _blocks - 1);
    _canvasGroup->SetCatchesTouches(_blocks == 0);
}

void ChatInputBlocker::BlockForSeconds(float seconds) {
    BlockChatInput();
    CallAfter(seconds, [this] { UnblockChatInput(); });
}

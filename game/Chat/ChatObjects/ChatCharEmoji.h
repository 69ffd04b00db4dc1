/*
 * Adds a label to the pooled emoji, which SetEmoji fills and OnRelease empties for reuse.
 */
#pragma once

#include "engine/Ui/Label.h"
#include "game/Chat/ChatObjects/ChatEmoji.h"

/// The character's emoji on an answer.
class ChatCharEmoji : public ChatEmoji {
    COMPONENT(ChatCharEmoji, ChatEmoji, _emoji)

public:
    void SetEmoji(const std::string& emojiName);
    void OnRelease() override;

private:
    Ref<Label> _emoji;
};

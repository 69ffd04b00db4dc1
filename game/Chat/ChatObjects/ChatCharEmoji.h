#pragma once

#include "engine/Ui/Label.h"
#include "game/Chat/ChatObjects/ChatEmoji.h"

/// What the character makes of an answer.
class ChatCharEmoji : public ChatEmoji {
    COMPONENT(ChatCharEmoji, ChatEmoji, _emoji)

public:
    void SetEmoji(const std::string& emojiName);
    void OnRelease() override;

private:
    Ref<Label> _emoji;
};

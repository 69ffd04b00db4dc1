#pragma once

#include "game/Chat/ChatObjects/ChatObject.h"

/// The place of a voice message among the messages. It doesn't play it yet.
class ChatAudioMessageView : public ChatObject {
    COMPONENT(ChatAudioMessageView, ChatObject)

public:
    /// For one that isn't bought yet.
    std::function<void()> BuyCallback;

    void OnRelease() override;
};

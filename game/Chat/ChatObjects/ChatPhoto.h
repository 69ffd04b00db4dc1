#pragma once

#include "game/Chat/ChatObjects/ChatObject.h"

/// The place of a photo among the messages. It doesn't show the photo yet.
class ChatPhoto : public ChatObject {
    COMPONENT(ChatPhoto, ChatObject)

public:
    /// For one that is still blurred: it was bought, and turns sharp in so many seconds; it has turned sharp.
    std::function<void(float)> BuyPhotoCallback;
    std::function<void()> OnUnblurAnimationCompleted;

    void OnRelease() override;
};

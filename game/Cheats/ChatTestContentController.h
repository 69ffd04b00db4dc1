#pragma once

#include "engine/Scene/Component.h"

class Clip;

/// Marks the voice messages of a chat that still have a test recording, which is short and has a low sample rate.
class ChatTestContentController : public Component {
    COMPONENT(ChatTestContentController, Component)

public:
    static constexpr double ShortestSeconds = 7;
    static constexpr int LowestRate = 33000;

    static void Show(const Clip& clip, Object& parent);

protected:
    /// Every frame, because views are reused for other messages and their clips arrive later.
    void OnLateUpdate() override;
};

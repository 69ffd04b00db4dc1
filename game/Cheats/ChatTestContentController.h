#pragma once

#include "engine/Scene/Component.h"

class Clip;

/// Marks the voice messages of a chat that still hold a test recording: a short one, sampled coarsely.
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

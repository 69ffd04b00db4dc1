#pragma once

#include "engine/Motion/Tween.h"
#include "game/Cutscene/Stage/MessageBubble.h"

enum class BubbleType { Narrator = 0, Npc = 1, Player = 2 };

/// Shows the lines of a date, one plate at a time.
class BubbleController : public Component {
    COMPONENT(BubbleController, Component, _narratorBubble, _npcBubble, _playerBubble, _defaultNarratorPosition)

public:
    void ShowBubble(BubbleType bubbleType, std::string_view message, std::string_view authorName);
    void HideLastBubble();
    /// Sets the position of the last plate.
    void SetPosition(Vec2 position);
    /// The plate glides up until its lower edge is this high above that of the screen. With 0 it returns to its
    /// position.
    void KeepAbove(float height);

private:
    Ref<MessageBubble> _narratorBubble;
    Ref<MessageBubble> _npcBubble;
    Ref<MessageBubble> _playerBubble;
    Vec2 _defaultNarratorPosition;

    Ref<MessageBubble> _lastMessageBubble;
    TweenRef _glide;
};

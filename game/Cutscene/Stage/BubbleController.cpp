/*
 * Chooses a plate by speaker and remembers it as the last one, which hiding, placing and gliding
 * then refer to.
 */
#include "game/Cutscene/Stage/BubbleController.h"

REGISTER_COMPONENT(BubbleController)

static constexpr double FadeSeconds = 0.3;

void BubbleController::ShowBubble(BubbleType bubbleType, std::string_view message, std::string_view authorName) {
    // Must run before the last plate is replaced, or the old one would stay visible.
    HideLastBubble();
    const bool isNarrator = bubbleType == BubbleType::Narrator;
    _lastMessageBubble = isNarrator ? _narratorBubble : bubbleType == BubbleType::Npc ? _npcBubble : _playerBubble;
    _lastMessageBubble->Setup(message, authorName).Show(FadeSeconds);
    if (isNarrator) SetPosition(_defaultNarratorPosition);
}

void BubbleController::HideLastBubble() {
    if (_lastMessageBubble) _lastMessageBubble->Hide(FadeSeconds);
}

void BubbleController::SetPosition(Vec2 position) {
    if (_lastMessageBubble) _lastMessageBubble->Place().SetPosition(position);
}

void BubbleController::KeepAbove(float height) {
    const float foot = _lastMessageBubble ? _lastMessageBubble->Place().Position().Y : height;
    if (_glide) _glide->Kill();
    // For a height of 500 and a plate at 300 the target is 200; a plate at 600 gives 0, as does
    // having no plate.
    _glide = Tweens::MoveY(GetObject(), std::max(0.f, height - foot), FadeSeconds)->SetEase(Ease::Out);
}

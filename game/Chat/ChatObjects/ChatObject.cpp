/*
 * Keeps the link between a message view and the emoji hanging on it, and marks the layout when the
 * space below may change. A new emoji first sends the old one back through its callback, and
 * Release does the same before it returns the view itself.
 */
#include "game/Chat/ChatObjects/ChatObject.h"

#include "engine/Ui/Layout.h"
#include "game/Chat/ChatObjects/ChatEmoji.h"

REGISTER_COMPONENT(ChatObject)

/// The pivot is the speaker's corner, from which the view grows.
void ChatObject::OnCreate() {
    // Left, Centre and Right give 0, 0.5 and 1.
    Place().SetPivot({static_cast<float>(_side) / 2, 0});
}

float ChatObject::Overhang() const {
    return _emoji && _isEmojiShown ? _emoji->Overhang() : 0;
}

void ChatObject::SetEmojiShown(bool isShown) {
    if (std::exchange(_isEmojiShown, isShown) == isShown) return;
    _emojiParent->SetActive(isShown);
    Layout::Mark(GetObject());
}

void ChatObject::TriggerAppearAnimation(bool isNew) {
    if (!isNew) return StandStill(GetObject());
    SpringIn(GetObject(), 0.82f);
}

void ChatObject::AddEmoji(ChatEmoji& emoji, std::function<void()> releaseEmojiCallback) {
    ReleaseEmoji();
    _emoji = &emoji;
    _releaseEmojiCallback = std::move(releaseEmojiCallback);
    Layout::Mark(GetObject());
}

void ChatObject::ReleaseEmoji() {
    if (!_releaseEmojiCallback) return;
    _emoji = nullptr;
    // The callback is cleared before it runs, so a nested call finds nothing to release.
    std::exchange(_releaseEmojiCallback, nullptr)();
    Layout::Mark(GetObject());
}

void ChatObject::Release() {
    ReleaseEmoji();
    Seated.reset();
    if (const auto release = std::exchange(_releaseCallback, nullptr)) release();
}

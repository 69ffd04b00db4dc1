#pragma once

#include "game/Chat/ChatObjects/ChatPooledView.h"

#include <optional>

class ChatEmoji;

/// The side of the character's messages, of notices, and of the player's messages.
enum class ChatSide { Left, Centre, Right };
DESCRIBE_ENUM(ChatSide, Left, Centre, Right)

/// The view of one message. The template sets its size, and the list its position.
class ChatObject : public ChatPooledView {
    COMPONENT(ChatObject, ChatPooledView, _side, _emojiParent)

public:
    /// The position in the list, measured up from its lower end.
    struct Seat {
        float Bottom = 0;
        float Top = 0;
    };
    /// Empty until the view has been laid out for its current message.
    std::optional<Seat> Seated;

    ChatSide Side() const { return _side; }
    /// The corner on which a reaction hangs.
    Object& EmojiParent() const { return _emojiParent ? *_emojiParent : GetObject(); }
    /// How far the emoji reaches below the view.
    float Overhang() const;

    /// A locked photo or voice message hides its emoji.
    void SetEmojiShown(bool isShown);

    void TriggerAppearAnimation(bool isNew);

    void AddOnReleaseCallback(std::function<void()> release) { _releaseCallback = std::move(release); }
    /// Replaces the current emoji.
    void AddEmoji(ChatEmoji& emoji, std::function<void()> releaseEmojiCallback);
    void ReleaseEmoji();
    /// Returns the view and its emoji to their pools.
    void Release();

protected:
    void OnCreate() override;

private:
    ChatSide _side = ChatSide::Left;
    Ref<Object> _emojiParent;

    Ref<ChatEmoji> _emoji;
    bool _isEmojiShown = true;
    std::function<void()> _releaseCallback;
    std::function<void()> _releaseEmojiCallback;
};

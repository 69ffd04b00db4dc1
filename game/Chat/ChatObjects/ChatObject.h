#pragma once

#include "game/Chat/ChatObjects/ChatPooledView.h"

#include <optional>

class ChatEmoji;

/// Whose it is: the character's, nobody's, the player's.
enum class ChatSide { Left, Centre, Right };
DESCRIBE_ENUM(ChatSide, Left, Centre, Right)

/// The view of one message. It is as large as its template wants; the list puts it on its side.
class ChatObject : public ChatPooledView {
    COMPONENT(ChatObject, ChatPooledView, _side, _emojiParent)

public:
    /// Where the list has put it, measured up from the list's lower end.
    struct Seat {
        float Bottom = 0;
        float Top = 0;
    };
    /// Nothing until it has been laid out for the message that it shows now.
    std::optional<Seat> Seated;

    ChatSide Side() const { return _side; }
    /// The corner on which a reaction hangs.
    Object& EmojiParent() const { return _emojiParent ? *_emojiParent : GetObject(); }
    /// How far its emoji sticks out below it.
    float Overhang() const;

    /// What is locked can't be reacted to yet.
    void SetEmojiShown(bool isShown);

    void TriggerAppearAnimation(bool isNew);

    void AddOnReleaseCallback(std::function<void()> release) { _releaseCallback = std::move(release); }
    /// In place of the one that it had.
    void AddEmoji(ChatEmoji& emoji, std::function<void()> releaseEmojiCallback);
    void ReleaseEmoji();
    /// Back to its pool, with its emoji.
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

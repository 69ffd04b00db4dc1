#pragma once

#include "engine/Motion/Ease.h"
#include "engine/Ui/LayoutGroup.h"
#include "game/Chat/ChatObjects/ChatObject.h"

/// Stacks the views of a chat up from its lower end, each on its speaker's side.
///
/// Whatever changes below a message pushes it up or lets it drop. The list tells by how much, and its owner hides the
/// jolt: either by moving the whole list back, or by a `Glide`.
class ChatMessageList : public LayoutGroup {
    COMPONENT(ChatMessageList, LayoutGroup, _sameSpeakerGap, _otherSpeakerGap, _glideSeconds, _cornerButton,
              _cornerButtonGap)

public:
    /// The topmost message in sight sits that much further from the lower end than before.
    Event<float> OnShifted;

    /// Whether any of it lies in the window, once everything has come to rest. The list's parent is that window.
    bool IsInSight(const ChatObject& view) const;
    /// The messages have been put that much higher; they are shown where they were, and glide there.
    void Glide(float distance);
    void StopGliding();

protected:
    Wish WishFor(const std::vector<Object*>& children, float width) const override;
    void PlaceAll(const std::vector<Object*>& children, const Box& room) override;
    void OnUpdate() override;

private:
    /// The room under a view, down to the next one or to the end.
    float GapBelow(const std::vector<Object*>& children, std::size_t index) const;
    void SetLag(float lag);

    float _sameSpeakerGap = 16;
    float _otherSpeakerGap = 32;
    float _glideSeconds = 0.09f;
    Ref<Object> _cornerButton;     ///< while it is there, the player's last words stay above it
    float _cornerButtonGap = 132;  ///< as much as the typing dots take, so that nothing moves when they come

    bool _isCornerTaken = false;
    float _lag = 0;  ///< how far the views are below their seats
    Follower _follower;
};

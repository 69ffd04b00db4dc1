#pragma once

#include "engine/Motion/Ease.h"
#include "engine/Ui/LayoutGroup.h"
#include "game/Chat/ChatObjects/ChatObject.h"

/// Stacks the views of a chat up from its lower end, each on its speaker's side.
///
/// A change below a message moves the message up or down. The list reports the distance, and its owner compensates it:
/// either by moving the whole list back, or by a `Glide`.
class ChatMessageList : public LayoutGroup {
    COMPONENT(ChatMessageList, LayoutGroup, _cornerButton)

public:
    /// The distance by which the topmost visible message has moved away from the lower end.
    Event<float> OnShifted;

    /// Whether any part of the view is visible once all animations have ended. The list's parent is the visible area.
    bool IsInSight(const ChatObject& view) const;
    /// Call this when the messages were moved up by this distance: they are shown at their old positions, and glide to
    /// the new ones.
    void Glide(float distance);
    void StopGliding();

protected:
    Wish WishFor(const std::vector<Object*>& children, float width) const override;
    void PlaceAll(const std::vector<Object*>& children, const Box& room) override;
    void OnUpdate() override;

private:
    /// The gap between a view and the next one, or the end.
    float GapBelow(const std::vector<Object*>& children, std::size_t index) const;
    void SetLag(float lag);

    Ref<Object> _cornerButton;  ///< while it is shown, the player's last message stays above it

    bool _isCornerTaken = false;
    float _lag = 0;  ///< how far the views are shown below their seats
    Follower _follower;
};

/*
 * Stacks message views from the lower end upwards and reports how far a layout pass has moved
 * those in sight. A view has two positions: its seat, where it rests, and its shown place, which
 * is lower by `_lag`. Layout writes the seats, `Glide` adds to the lag, and `OnUpdate` brings it
 * back to zero.
 */
#include "game/Chat/ChatScroll/ChatMessageList.h"

#include "engine/Core/Clock.h"

#include <cmath>

REGISTER_COMPONENT(ChatMessageList)

bool ChatMessageList::IsInSight(const ChatObject& view) const {
    if (!view.Seated) return false;
    const float lowerEnd = Place().Position().Y;
    return lowerEnd + view.Seated->Top > 0 && lowerEnd + view.Seated->Bottom < GetObject().Parent()->Place().Size().Y;
}

// With an overhang of 20, the gap is 36 before a view of the same speaker and 52 otherwise; two
// centred views in a row get 52 too. The last view takes the larger of its overhang and the
// button's gap, not their sum.
float ChatMessageList::GapBelow(const std::vector<Object*>& children, std::size_t index) const {
    constexpr float SameSpeakerGap = 16, OtherSpeakerGap = 32;
    constexpr float CornerButtonGap = 132;  // the height of the typing dots, so that nothing moves when they appear
    const ChatObject& view = *children[index]->Get<ChatObject>();
    if (index + 1 == children.size())
        return std::max(view.Overhang(), _isCornerTaken && view.Side() == ChatSide::Right ? CornerButtonGap : 0);
    const bool isSameSpeaker =
        view.Side() != ChatSide::Centre && view.Side() == children[index + 1]->Get<ChatObject>()->Side();
    return view.Overhang() + (isSameSpeaker ? SameSpeakerGap : OtherSpeakerGap);
}

Wish ChatMessageList::WishFor(const std::vector<Object*>& children, float width) const {
    float height = 0;
    for (std::size_t i = 0; i < children.size(); ++i)
        height += Layout::PreferredHeight(*children[i], width) + GapBelow(children, i);
    return {.Least = {0, height}, .Preferred = {0, height}};
}

void ChatMessageList::PlaceAll(const std::vector<Object*>& children, const Box& room) {
    float shift = 0;
    float y = room.Min.Y;
    for (std::size_t i = children.size(); i-- > 0;) {
        ChatObject& view = *children[i]->Get<ChatObject>();
        const Vec2 wanted = Layout::WishOf(*children[i], room.Width()).Preferred;
        const Vec2 size{std::min(wanted.X, room.Width()), wanted.Y};
        y += GapBelow(children, i);
        // Must come before the seat is overwritten, as both the test and the distance need the old
        // one. The topmost visible view has the last word. Example: a new message 60 high with a
        // gap of 16 lifts a view from 0 to 76, so the shift is 76.
        if (IsInSight(view)) shift = y + size.Y - view.Seated->Top;
        view.Seated = ChatObject::Seat{y, y + size.Y};
        const float x = room.Min.X + (room.Width() - size.X) * view.Place().Pivot().X;
        view.Place().Fit(Box::At({x, y - _lag}, size));
        y += size.Y;
    }
    // Sent after the loop, because a listener may move the children through `Glide`.
    if (std::abs(shift) > 0.01f) OnShifted(shift);
}

void ChatMessageList::Glide(float distance) {
    SetLag(_lag + distance);
}

void ChatMessageList::StopGliding() {
    _follower = {};
    SetLag(0);
}

void ChatMessageList::OnUpdate() {
    constexpr float GlideSeconds = 0.09f;
    const bool isCornerTaken = _cornerButton && _cornerButton->IsActive();
    if (std::exchange(_isCornerTaken, isCornerTaken) != isCornerTaken) Layout::Mark(GetObject());
    if (_lag == 0) return;
    SetLag(_follower.Step(_lag, 0, GlideSeconds, static_cast<float>(Clock::FrameSeconds())));
    if (std::abs(_lag) < 0.25f) StopGliding();
}

void ChatMessageList::SetLag(float lag) {
    const float by = std::exchange(_lag, lag) - lag;
    for (const auto& child : GetObject().Children())
        child->Place().SetPosition(child->Place().Position() + Vec2{0, by});
}

/*
 * Picks the children that a group places and wraps the wish and placement of the concrete group in
 * padding. Answers are kept by width, as the layout asks repeatedly.
 */
#include "engine/Ui/LayoutGroup.h"

#include "engine/Ui/LayoutElement.h"

REGISTER_COMPONENT(LayoutGroup)

bool LayoutGroup::Places(const Object& child) const {
    if (!child.IsActive()) return false;
    const LayoutElement* element = child.Get<LayoutElement>();
    if (element && element->IsIgnored()) return false;
    const Placement& place = child.Place();
    // A child stretched in one direction is still placed; one stretched in both is left alone.
    return place.AnchorMin().X == place.AnchorMax().X || place.AnchorMin().Y == place.AnchorMax().Y;
}

std::vector<Object*> LayoutGroup::PlacedChildren() const {
    std::vector<Object*> children;
    children.reserve(GetObject().ChildCount());
    for (const auto& child : GetObject().Children())
        if (Places(*child)) children.push_back(child.Get());
    return children;
}

Wish LayoutGroup::GetWish(float width) const {
    // While it is switched off, it isn't notified of changes.
    for (const Answer& answer : _known)
        if (IsWorking() && answer.IsKnown && answer.Width == width) return answer.Said;

    const Vec2 padding{_padding.X + _padding.Z, _padding.Y + _padding.W};
    // With padding of 20 on both sides, a width of 300 leaves 260 for the children. A negative
    // width stays unlimited.
    Wish wish = WishFor(PlacedChildren(), width < 0 ? -1 : std::max(0.f, width - padding.X));
    wish.Least += padding;
    wish.Preferred += padding;
    _known[_nextAnswer] = {true, width, wish};
    _nextAnswer = (_nextAnswer + 1) % _known.size();
    return wish;
}

void LayoutGroup::Arrange() {
    // Remembered so that `OnSizeChanged` ignores a size that has already been arranged.
    _arrangedSize = Place().Size();
    const Box room{{_padding.X, _padding.Y}, _arrangedSize - Vec2{_padding.Z, _padding.W}};
    PlaceAll(PlacedChildren(), room);
}

void LayoutGroup::OnSizeChanged() {
    if (Place().Size() != _arrangedSize) Layout::MarkAlone(GetObject());
}

#include "engine/Ui/AspectFit.h"

REGISTER_COMPONENT(AspectFit)

void AspectFit::Arrange() {
    const Object* parent = GetObject().Parent();
    if (!parent || _ratio <= 0) return;
    const Vec2 room = parent->Place().Size();
    const bool isWide = (room.X > room.Y * _ratio) == _covers;
    const Vec2 size = isWide ? Vec2{room.X, room.X / _ratio} : Vec2{room.Y * _ratio, room.Y};
    // With separate anchors it is notified when the parent's size changes.
    Place().SetAnchors({0, 0}, {1, 1});
    Place().Fit(Box::Around(room / 2, size));
}

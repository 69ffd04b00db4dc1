/*
 * Moves a plate along one axis with the primary pointer, and on release tweens it back to its
 * start or a screen's length away. Reset stores the start position at its first call, and a drag
 * makes that call itself if nobody has.
 */
#include "game/UIElements/DragHandler.h"

#include "engine/Motion/Tween.h"
#include "engine/Ui/Canvas.h"

REGISTER_COMPONENT(DragHandler)

void DragHandler::Reset() {
    Tweens::KillOf(*this);
    if (std::exchange(_initialized, true)) {
        Place().SetPosition(_initialPosition);
    } else {
        _initialPosition = Place().Position();
    }
}

Vec2 DragHandler::ToParent(const PointerEvent& event) const {
    const Object* parent = GetObject().Parent();
    return parent ? parent->Place().WorldToLocal(event.Position) : event.Position;
}

void DragHandler::OnBeginDrag(PointerEvent& event) {
    // No drag begins while the plate is still returning or leaving.
    if (!event.IsPrimary || Tweens::HasAnyOf(*this)) return;
    if (!_initialized) Reset();
    _isDragging = true;
    _grip = ToParent(event).*Axis() - Place().Position().*Axis();
    OnDragBegan();
}

void DragHandler::OnDrag(PointerEvent& event) {
    if (!_isDragging || !event.IsPrimary) return;
    Vec2 position = Place().Position();
    const float there = ToParent(event).*Axis() - _grip;
    // The plate never follows the finger back: moved to 60 in the positive direction, it stays
    // there when the finger returns to 40.
    if ((there > position.*Axis()) != _isPositiveDirection) return;
    position.*Axis() = there;
    Place().SetPosition(position);
}

void DragHandler::OnEndDrag(PointerEvent& event) {
    if (!event.IsPrimary || !std::exchange(_isDragging, false)) return;
    const bool isPassed = (Place().Position() - _initialPosition).Length() > _threshold;
    Vec2 to = _initialPosition;
    if (isPassed) {
        const Canvas* canvas = Canvas::Main();
        const float screen = (canvas ? canvas->ScreenSize() : Vec2{}).*Axis();
        to.*Axis() += _isPositiveDirection ? screen : -screen;
    }
    // The target lets KillOf and HasAnyOf find this tween.
    Tweens::Move(GetObject(), to, isPassed ? _moveToEndSeconds : _moveToStartSeconds)->SetTarget(*this);
    OnDragEnded(isPassed);
}

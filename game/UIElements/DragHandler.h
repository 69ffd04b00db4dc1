#pragma once

#include "engine/Ui/Pointer.h"

/// Lets a plate be pushed away in one direction. Let go too early, it comes back; beyond the threshold it flies off.
class DragHandler : public Component, public DragListener {
    COMPONENT(DragHandler, Component, _threshold, _vertical, _isPositiveDirection, _moveToStartSeconds,
              _moveToEndSeconds)

public:
    Event<> OnDragBegan;
    /// Whether it flies off.
    Event<bool> OnDragEnded;

    /// Back to where it was at the first call, at once.
    void Reset();

    void OnBeginDrag(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override;
    void OnEndDrag(PointerEvent& event) override;

private:
    Vec2 ToParent(const PointerEvent& event) const;
    float Vec2::* Axis() const { return _vertical ? &Vec2::Y : &Vec2::X; }

    float _threshold = 100;
    bool _vertical = false;
    bool _isPositiveDirection = true;  ///< up or to the right, the only way in which it moves
    double _moveToStartSeconds = 0.5;
    double _moveToEndSeconds = 1;

    bool _initialized = false;
    Vec2 _initialPosition;
    float _grip = 0;  ///< between the finger and the plate's position
    bool _isDragging = false;
};

#pragma once

#include "engine/Ui/Pointer.h"

/// Lets players drag a plate away in one direction. Released before the threshold it returns, otherwise it leaves.
class DragHandler : public Component, public DragListener {
    COMPONENT(DragHandler, Component, _threshold, _vertical, _isPositiveDirection, _moveToStartSeconds,
              _moveToEndSeconds)

public:
    Event<> OnDragBegan;
    /// Raised with true when the plate leaves.
    Event<bool> OnDragEnded;

    /// Moves the plate back at once, to its position at the first call.
    void Reset();

    void OnBeginDrag(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override;
    void OnEndDrag(PointerEvent& event) override;

private:
    Vec2 ToParent(const PointerEvent& event) const;
    float Vec2::* Axis() const { return _vertical ? &Vec2::Y : &Vec2::X; }

    float _threshold = 100;
    bool _vertical = false;
    bool _isPositiveDirection = true;  ///< only up or to the right, otherwise only down or to the left
    double _moveToStartSeconds = 0.5;
    double _moveToEndSeconds = 1;

    bool _initialized = false;
    Vec2 _initialPosition;
    float _grip = 0;  ///< the distance between the finger and the plate's position
    bool _isDragging = false;
};

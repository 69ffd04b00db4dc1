#pragma once

#include "engine/Ui/Pointer.h"

struct IWheelScreen;
class WheelDisc;

/// Lets the player drag the wheel on whose object it is. A long enough drag to the right spins it like the button.
class WheelSwiper : public Component, public DragListener {
    COMPONENT(WheelSwiper, Component, _minimumDrag)

public:
    void OnBeginDrag(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override;
    void OnEndDrag(PointerEvent& event) override;

protected:
    void OnStart() override;

private:
    float AngleOf(Vec2 finger) const;

    float _minimumDrag = 160;
    IWheelScreen* _screen = nullptr;
    Ref<WheelDisc> _disc;
    Vec2 _startDragPos;
    float _lastAngle = 0;
    float _turned = 0;
    bool _isDragging = false;
};

#include "game/Screens/WheelOfFortune/WheelSwiper.h"

#include "game/Screens/WheelOfFortune/IWheelScreen.h"
#include "game/Screens/WheelOfFortune/WheelDisc.h"
#include "game/Utils/Tirvo.h"

#include <numbers>

REGISTER_COMPONENT(WheelSwiper)

void WheelSwiper::OnStart() {
    _disc = Get<WheelDisc>();
    for (const Object* above = &GetObject(); above && !_screen; above = above->Parent())
        for (const auto& component : above->Components())
            if (auto* screen = dynamic_cast<IWheelScreen*>(component.Get())) _screen = screen;
    if (!_screen) Tirvo::LogError("IWheelScreen isn't found");
}

/// The angle of a finger around the centre of the wheel, in degrees.
float WheelSwiper::AngleOf(Vec2 finger) const {
    const Vec2 from = finger - Place().WorldBox().Centre();
    return std::atan2(from.Y, from.X) * 180 / std::numbers::pi_v<float>;
}

void WheelSwiper::OnBeginDrag(PointerEvent& event) {
    // There is no target when the wheel takes no touches, for example right after the screen has opened.
    if (!event.IsPrimary || !event.Target || !_disc || _disc->IsTurning()) return;
    _isDragging = true;
    _startDragPos = event.Position;
    _lastAngle = AngleOf(event.Position);
    _turned = 0;
}

void WheelSwiper::OnDrag(PointerEvent& event) {
    if (!_isDragging) return;
    const float angle = AngleOf(event.Position);
    _turned += std::remainder(angle - std::exchange(_lastAngle, angle), 360.f);
    _disc->Lean(_turned);
}

void WheelSwiper::OnEndDrag(PointerEvent& event) {
    if (!std::exchange(_isDragging, false)) return;
    if (_screen && event.Position.X - _startDragPos.X > _minimumDrag) _screen->TrySingleSpin();
    _disc->LetGo();
}

/*
 * Draws a rectangle with rounded corners, border, shadow and optional gradient as one shape, and
 * reports the area it covers including the shadow.
 */
#include "engine/Ui/Plate.h"

REGISTER_COMPONENT(Plate)

void Plate::SetShadow(const Shadow& shadow) {
    _shadow = shadow;
    // Painted depends on the shadow, so the known reach no longer holds.
    Place().ForgetReach();
}

void Plate::Draw(Renderer& renderer) {
    Shape shape;
    shape.Place = Place().Local();
    shape.Radii = {_radius.X, _radius.Y, _radius.Z, _radius.W};
    const Color color = DrawnColor();
    shape.Fill = color;
    shape.BorderWidth = _borderWidth;
    shape.Border = _border * GetShade();
    if (!IsMuted()) shape.Below = _shadow;
    shape.Below.Tint.A *= _shadowAlpha;
    // Declared out here because the shape points to it until it is drawn. The shared gradient
    // itself must not be tinted.
    Gradient tinted;
    if (_gradient && !IsMuted()) {
        shape.Colours = _gradient.get();
        if (color != Color::White) {
            tinted = *_gradient;
            for (Gradient::Stop& stop : tinted.Stops)
                stop.Tint = stop.Tint * color;
            shape.Colours = &tinted;
        }
    }
    renderer.Draw(shape);
}

Box Plate::Painted() const {
    const Box box = Place().Local();
    // Leaves the shadow's extra alpha out of account, so SetShadowAlpha can change without
    // forgetting the reach.
    if (_shadow.Tint.A <= 0) return box;
    const Box shadow = box.Grown(_shadow.Blur);
    const Vec2 min = shadow.Min + _shadow.Offset;
    const Vec2 max = shadow.Max + _shadow.Offset;
    return {{std::min(box.Min.X, min.X), std::min(box.Min.Y, min.Y)},
            {std::max(box.Max.X, max.X), std::max(box.Max.Y, max.Y)}};
}

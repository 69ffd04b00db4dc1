#include "engine/Ui/Plate.h"

void Plate::Draw(Renderer& renderer) {
    Shape shape;
    shape.Place = Place().Local();
    shape.Radii = {_radius.X, _radius.Y, _radius.Z, _radius.W};
    shape.Fill = _color;
    shape.BorderWidth = _borderWidth;
    shape.Border = _border;
    shape.Below = _shadow;
    Gradient tinted;
    if (_gradient) {
        shape.Colours = _gradient.get();
        if (_color != Color::White) {
            tinted = *_gradient;
            for (Gradient::Stop& stop : tinted.Stops)
                stop.Tint = stop.Tint * _color;
            shape.Colours = &tinted;
        }
    }
    renderer.Draw(shape);
}

Box Plate::Painted() const {
    const Box box = Place().Local();
    if (_shadow.Tint.A <= 0) return box;
    const Box shadow = box.Grown(_shadow.Blur);
    const Vec2 min = shadow.Min + _shadow.Offset;
    const Vec2 max = shadow.Max + _shadow.Offset;
    return {{std::min(box.Min.X, min.X), std::min(box.Min.Y, min.Y)},
            {std::max(box.Max.X, max.X), std::max(box.Max.Y, max.Y)}};
}

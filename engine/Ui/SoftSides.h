#pragma once

#include "engine/Ui/Graphic.h"

/// In a window that is wider than a phone, lets what is drawn below it fade into the colours beside the canvas, instead
/// of ending at a hard edge. On a phone it draws nothing.
class SoftSides : public Graphic {
    COMPONENT(SoftSides, Graphic, _gradient, _fade)

public:
    SoftSides() { _catchesTouches = false; }
    void Draw(Renderer& renderer) override;

private:
    GradientRef _gradient;  ///< the colours beside the canvas, from top to bottom
    float _fade = 0;        ///< its width on each side
};

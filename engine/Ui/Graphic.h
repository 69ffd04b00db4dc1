#pragma once

#include "engine/Draw/Renderer.h"
#include "engine/Scene/Object.h"
#include "engine/Scene/Style.h"

/// Something that can be seen. It draws itself within its own rectangle, whose origin is the pivot; the canvas has
/// moved, faded and cut the renderer before. Its children are drawn over it.
class Graphic : public Component {
    COMPONENT(Graphic, Component, _color, _catchesTouches)

public:
    virtual void Draw(Renderer& renderer) = 0;

    Color GetColor() const { return _color; }
    void SetColor(Color color) { _color = color; }
    float GetAlpha() const { return _color.A; }
    void SetAlpha(float alpha) { _color.A = alpha; }

    /// Whether a finger meets it, also where it is transparent.
    bool CatchesTouches() const { return _catchesTouches; }
    void SetCatchesTouches(bool catches) { _catchesTouches = catches; }

protected:
    Color _color = Color::White;
    bool _catchesTouches = true;
};

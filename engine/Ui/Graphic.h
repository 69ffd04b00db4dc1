#pragma once

#include "engine/Draw/Renderer.h"
#include "engine/Scene/Object.h"
#include "engine/Scene/Style.h"

#include <optional>

/// Something that can be seen. It draws itself within its own rectangle, whose origin is the pivot; the canvas has
/// moved, faded and cut the renderer before. Its children are drawn over it.
class Graphic : public Component {
    COMPONENT(Graphic, Component, _color, _catchesTouches)

public:
    virtual void Draw(Renderer& renderer) = 0;
    /// What it paints, with shadows and whatever else sticks out: nothing is drawn when none of this can be seen.
    /// `Place().ForgetReach()` tells that it has changed; a new size or place does so by itself.
    virtual Box Painted() const { return Place().Local(); }

    Color GetColor() const { return _color; }
    void SetColor(Color color) { _color = color; }
    float GetAlpha() const { return _color.A; }
    void SetAlpha(float alpha) { _color.A = alpha; }

    /// What the control that it belongs to makes of its colour in its present state: both are multiplied.
    Color GetShade() const { return _shade; }
    void SetShade(Color shade) { _shade = shade; }
    /// Flat and quiet in this colour, in place of its own looks: it belongs to something that can't be used now.
    void Mute(Color color) { _muted = color; }
    void Unmute() { _muted = {}; }
    bool IsMuted() const { return _muted.has_value(); }
    /// As it is drawn.
    Color DrawnColor() const { return _muted.value_or(_color) * _shade; }

    /// Whether a finger meets it, also where it is transparent.
    bool CatchesTouches() const { return _catchesTouches; }
    void SetCatchesTouches(bool catches) { _catchesTouches = catches; }

protected:
    Color _color = Color::White;
    bool _catchesTouches = true;

private:
    Color _shade = Color::White;
    std::optional<Color> _muted;
};

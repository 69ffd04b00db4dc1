#pragma once

#include "engine/Draw/Renderer.h"
#include "engine/Scene/Object.h"
#include "engine/Scene/Style.h"

#include <optional>

/// A visible component. It draws itself within its own rectangle, whose origin is the pivot; the canvas has already
/// moved, faded and cut the renderer. Its children are drawn over it.
class Graphic : public Component {
    COMPONENT(Graphic, Component, _color, _catchesTouches)

public:
    virtual void Draw(Renderer& renderer) = 0;
    /// The area that it paints, with shadows and other parts outside its rectangle: it isn't drawn when this area is
    /// invisible. Call `Place().ForgetReach()` when the area changes without a new size or place.
    virtual Box Painted() const { return Place().Local(); }

    Color GetColor() const { return _color; }
    void SetColor(Color color) { _color = color; }
    float GetAlpha() const { return _color.A; }
    void SetAlpha(float alpha) { _color.A = alpha; }

    /// The colour that the control around it uses for its present state. It is multiplied with its own.
    Color GetShade() const { return _shade; }
    void SetShade(Color shade) { _shade = shade; }
    /// Draws it flat in this colour instead of its own, while its control is disabled.
    void Mute(Color color) { _muted = color; }
    void Unmute() { _muted = {}; }
    bool IsMuted() const { return _muted.has_value(); }
    /// The colour with which it is drawn.
    Color DrawnColor() const { return _muted.value_or(_color) * _shade; }

    /// Whether touches hit it, also where it is transparent.
    bool CatchesTouches() const { return _catchesTouches; }
    void SetCatchesTouches(bool catches) { _catchesTouches = catches; }

protected:
    Color _color = Color::White;
    bool _catchesTouches = true;

private:
    Color _shade = Color::White;
    std::optional<Color> _muted;
};

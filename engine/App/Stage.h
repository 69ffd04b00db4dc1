#pragma once

#include "engine/Draw/Renderer.h"

class Canvas;

/// Where the canvas stands in a window of any shape, so that screens don't depend on the shape.
///
/// The canvas is always a phone's column, at least about 1920 units high; a wider window shows it in its middle, on a
/// background. Its upper 96 and lower 48 units always belong to the phone. Where a notch needs more, the whole canvas
/// begins lower, and those 96 units are stretched to the top, with the background of the screen.
class Stage {
public:
    Stage(Vec2 pixels, bool hasNotch);
    /// The pixels of a phone, "1080x2400"; an ordinary error for anything else.
    static Vec2 ReadPhone(const std::string& size);

    void Fit(Canvas& canvas) const;
    /// Begins a frame and records all of it; the caller ends it.
    void Draw(Renderer& renderer, Canvas* canvas, Color background, const Gradient* surround) const;
    /// From a place in the window, 0 to 1 from its upper left corner.
    Vec2 ToCanvas(Vec2 part) const;
    bool Contains(Vec2 onCanvas) const { return Box{{0, 0}, _place.Size() / _unit}.Contains(onCanvas); }

private:
    Vec2 _pixels;
    Box _place;   ///< of the canvas, in pixels from the lower left corner
    float _unit;  ///< pixels
};

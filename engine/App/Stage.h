#pragma once

#include "engine/Draw/Renderer.h"

class Canvas;

/// Where the canvas stands in a window of any shape, so that no screen has to think about shapes.
///
/// It is always a phone's column, about 1920 units high at the least; a wider window shows it in its middle, on a
/// ground of its own. Its upper 96 and lower 48 units are always the phone's. Where a notch needs more, the whole
/// canvas begins lower, and those 96 units are stretched to the top: whatever ground a screen has goes on there.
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

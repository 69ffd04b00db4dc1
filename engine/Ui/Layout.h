#pragma once

#include "engine/Scene/Object.h"

/// How much room something wants. Negative numbers say nothing.
struct Wish {
    Vec2 Least{-1, -1};
    Vec2 Preferred{-1, -1};
    Vec2 Flexible{-1, -1};  ///< shares of what is left over
};

/// A component that knows how much room its object wants: a text, a picture, a group of others.
struct LayoutWish {
    virtual ~LayoutWish() = default;
    /// `width` is known when the height is asked; a text is as high as its lines at that width. Negative: not known
    /// yet.
    virtual Wish GetWish(float width) const = 0;
    /// Where several components of an object wish, the highest priority counts.
    virtual int WishPriority() const { return 0; }
};

/// A component that places its children, or sizes itself.
struct LayoutWorker {
    virtual ~LayoutWorker() = default;
    virtual void Arrange() = 0;
};

namespace Layout {

/// Something that matters for the layout has changed on this object: the groups above are arranged again before
/// drawing.
void Mark(Object& object);
/// Arranges what is marked, on and below this object, at once: sizes are right when it returns.
void RebuildNow(Object& object);
/// The frame loop's part.
void Run();

/// What an object wants, asked of all its components. Not a number below zero any more.
Wish WishOf(const Object& object, float width = -1);
float PreferredWidth(const Object& object);
float PreferredHeight(const Object& object, float width);

}  // namespace Layout

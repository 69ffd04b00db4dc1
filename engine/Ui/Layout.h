#pragma once

#include "engine/Scene/Object.h"

/// How much room an object needs. Negative numbers mean no wish.
struct Wish {
    Vec2 Least{-1, -1};
    Vec2 Preferred{-1, -1};
    Vec2 Flexible{-1, -1};  ///< shares of the remaining room
    Vec2 Most{-1, -1};
};

/// A component that knows how much room its object needs: a text, a picture, a group of others.
struct LayoutWish {
    virtual ~LayoutWish() = default;
    /// `width` is the available width: a text is then as wide as its longest line, and as high as its lines. Negative:
    /// without a limit.
    virtual Wish GetWish(float width) const = 0;
    /// If several components of an object have wishes, the highest priority counts. The object's own size has priority
    /// 1, if it is set.
    virtual int WishPriority() const { return 0; }
    /// Something below has changed, so a stored answer is out of date.
    virtual void ForgetWish() {}
};

/// A component that places its children, or sizes itself.
struct LayoutWorker {
    virtual ~LayoutWorker() = default;
    virtual void Arrange() = 0;
    /// Whether it decides about the place of this child.
    virtual bool Places(const Object&) const { return false; }
};

/// Objects without a fixed length are as long as their content needs; groups place their children. All consequences of
/// changes are calculated once a frame, before drawing.
namespace Layout {

/// This object's wishes have changed, or its children need other places: it and the groups above that depend on it are
/// arranged again.
void Mark(Object& object);
/// Arranges only this object again, as when its size was changed from outside.
void MarkAlone(Object& object);
/// Arranges everything that is marked at once: afterwards sizes on and below this object are right.
void RebuildNow(Object& object);
/// Called by the frame loop; also notifies all components whose size has changed.
void Run();

/// The room that an object needs, as all its components say together. No number in it is negative. An object without a
/// wish for a side needs nothing there, and takes the remaining room.
Wish WishOf(const Object& object, float width = -1);
float PreferredWidth(const Object& object);
float PreferredHeight(const Object& object, float width);

}  // namespace Layout

#pragma once

#include "engine/Scene/Object.h"

/// How much room something wants. Negative numbers say nothing.
struct Wish {
    Vec2 Least{-1, -1};
    Vec2 Preferred{-1, -1};
    Vec2 Flexible{-1, -1};  ///< shares of what is left over
    Vec2 Most{-1, -1};
};

/// A component that knows how much room its object wants: a text, a picture, a group of others.
struct LayoutWish {
    virtual ~LayoutWish() = default;
    /// `width` is what there is at the most: a text is as wide as its longest line then, and as high as its lines.
    /// Negative: as much as it likes.
    virtual Wish GetWish(float width) const = 0;
    /// Where several components of an object wish, the highest priority counts. The object's own size, where somebody
    /// has set one, has 1.
    virtual int WishPriority() const { return 0; }
    /// Something below has changed; what it remembers of its last answer is old.
    virtual void ForgetWish() {}
};

/// A component that places its children, or sizes itself.
struct LayoutWorker {
    virtual ~LayoutWorker() = default;
    virtual void Arrange() = 0;
    /// Whether this child's place is its business.
    virtual bool Places(const Object&) const { return false; }
};

/// Objects whose length nobody has set are as long as their content wants; groups place their children. Everything that
/// follows from a change is done once a frame, before drawing.
namespace Layout {

/// This object wants another size than before, or its children need other places: it and the groups above that depend
/// on it are arranged again.
void Mark(Object& object);
/// Only this object is arranged again, as when its size has changed from outside.
void MarkAlone(Object& object);
/// Arranges what is marked at once: sizes on and below this object are right when it returns.
void RebuildNow(Object& object);
/// The frame loop's part; it also tells everybody whose size has changed.
void Run();

/// What an object wants, asked of all its components. Not a number below zero any more. Who says nothing about a side
/// wants nothing there, and takes what is left.
Wish WishOf(const Object& object, float width = -1);
float PreferredWidth(const Object& object);
float PreferredHeight(const Object& object, float width);

}  // namespace Layout

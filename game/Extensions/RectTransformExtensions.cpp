/*
 * Compares two objects in the container's local space, so the corners of the other object are
 * converted from world space first.
 */
#include "game/Extensions/RectTransformExtensions.h"

bool IsContain(const Object& self, const Object& container) {
    const Box box = container.Place().Local();
    const auto corners = self.Place().WorldCorners();
    const auto isInside = [&](Vec2 corner) {
        const Vec2 place = container.Place().WorldToLocal(corner);
        return place.X >= box.Min.X && place.X < box.Max.X && place.Y >= box.Min.Y && place.Y < box.Max.Y;
    };
    // Two corners decide, so an object that covers the container and sticks out on both sides
    // isn't contained.
    return isInside(corners[1]) || isInside(corners[3]);
}

bool ContainsAnyPoint(const Object& self, const Object& container) {
    const Box box = container.Place().Local();
    const auto corners = self.Place().WorldCorners();
    // Two opposite corners describe the object fully only while it isn't rotated against the
    // container.
    const Vec2 low = container.Place().WorldToLocal(corners[0]);
    const Vec2 high = container.Place().WorldToLocal(corners[2]);
    return low.X <= box.Max.X && low.Y <= box.Max.Y && high.Y >= box.Min.Y && high.X >= box.Min.X;
}

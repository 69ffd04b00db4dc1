#pragma once

#include "engine/Core/Geometry.h"
#include "engine/Scene/Component.h"

/// A price that comes up under a tapping finger isn't paid by it. The finger must pause or move first, however long
/// it goes on: an `Arrival` is over before the next beat. A `Button` with a price has one by itself.
class PriceGuard : public Component {
    COMPONENT(PriceGuard, Component)

public:
    /// Touches that follow each other sooner, and no further apart, are beats of one rhythm.
    static constexpr double LongestBeat = 1.5;
    static constexpr float SamePlace = 100;
    /// A finger that only waited for the next thing to tap is quicker than one whose owner has read a price.
    static constexpr double SecondsToRead = 0.8;

    static void SetPriced(Object& control, bool isPriced);
    /// Whether a touch there and now would pay by accident, for this object or one above it.
    static bool Refuses(const Object& target, Vec2 position);
    /// Every touch counts, also a refused one.
    static void NoteTouch(Vec2 position);

protected:
    void OnEnable() override;

private:
    double _shownAt = 0;
};

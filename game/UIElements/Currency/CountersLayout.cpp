/*
 * Stacks the visible global counters downwards from a corner that depends on the top screen.
 * AddCounter only registers a counter; positions come with the next UpdateLayout, which a change
 * of a counter's visibility triggers.
 */
#include "game/UIElements/Currency/CountersLayout.h"

#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/UIElements/Currency/CurrencyCounter.h"

REGISTER_COMPONENT(CountersLayout)

void CountersLayout::AddCounter(CurrencyCounter& counter) {
    counter.Place().SetAnchors({1, 1}, {1, 1});
    counter.Place().SetPivot({1, 1});
    counter.OnCounterVisibilityChanged.Add(this, &CountersLayout::UpdateLayout);
    _counters.emplace_back(&counter);
}

void CountersLayout::UpdateLayout() {
    Vec2 corner = FindCorner();
    for (const auto& counter : _counters) {
        if (!counter || !counter->IsVisible()) continue;
        counter->Place().SetPosition(corner);
        // Only placed counters move the corner: from Y -40 with a spacing of 150, the second
        // visible one lands at -190.
        corner.Y -= _spacing;
    }
}

Vec2 CountersLayout::FindCorner() const {
    const BaseScreen* top = Game::ScreenManager()->GetTopScreen();
    if (!top) return {-_rightPadding, -_topPadding};
    std::optional<Vec2> corner;
    for (const CurrencyCounter* own : top->GetObject().FindAllBelow<CurrencyCounter>()) {
        if (!own->IsWorking() || !own->HideWhenAnyGlobalCounterIsVisible()) continue;
        // Measured relative to the screen, which may still be sliding in.
        const Vec2 place = own->Place().WorldBox().Max - top->Place().WorldBox().Max;
        const bool isSeen = place.X <= 0 && place.Y <= 0 && -place.Y < _lowestCorner;
        // Both coordinates are 0 or negative here, so the larger sum is nearer to the corner:
        // (-40, -120) gives -160 and wins over (-40, -270) with -310.
        if (isSeen && (!corner || place.X + place.Y > corner->X + corner->Y)) corner = place;
    }
    return corner.value_or(Vec2{-_rightPadding, -_topPadding});
}

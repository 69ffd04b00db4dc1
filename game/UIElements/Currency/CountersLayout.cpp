#include "game/UIElements/Currency/CountersLayout.h"

#include "game/UIElements/Currency/CurrencyCounter.h"

REGISTER_COMPONENT(CountersLayout)

void CountersLayout::AddCounter(CurrencyCounter& counter) {
    counter.Place().SetAnchors({1, 1}, {1, 1});
    counter.Place().SetPivot({1, 1});
    counter.OnCounterVisibilityChanged.Add(this, &CountersLayout::UpdateLayout);
    _counters.emplace_back(&counter);
}

void CountersLayout::UpdateLayout() {
    float top = _topPadding;
    for (const auto& counter : _counters) {
        if (!counter || !counter->IsVisible()) continue;
        counter->Place().SetPosition({-_rightPadding, -top});
        top += _spacing;
    }
}

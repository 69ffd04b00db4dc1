/*
 * Turns a value and its maximum into a bar's fill and a rounded text, with a smallest fill taken
 * from the bar's proportions.
 */
#include "game/UIElements/MinFillValueProgressBar.h"

#include <fmt/format.h>

REGISTER_COMPONENT(MinFillValueProgressBar)

void MinFillValueProgressBar::SetValues(float current, float max) {
    _value = current;
    _maxValue = max;
    UpdateBar();
}

void MinFillValueProgressBar::UpdateBar() {
    if (!_bar) _bar = Get<ProgressBar>();
    _bar->SetValue(Filled());
    if (_text) _text->SetText(fmt::format("{}/{}", std::llround(_value), std::llround(_maxValue)));
}

// On a 200 by 20 bar the least fill is 0.1. A value of 3 out of 100 then gives 0.1, or 0.1 + 0.9 *
// 0.03 = 0.127 when starting from the smallest size.
float MinFillValueProgressBar::Filled() const {
    const Vec2 size = _bar->Place().Size();
    const float least = size.X > 0 ? std::min(size.Y / size.X, 1.f) : 0;
    const float part = _maxValue > 0 ? Clamp01(_value / _maxValue) : 0;
    if (_mode == Mode::StartFromMinSize) return least + (1 - least) * part;
    return part > 0 ? std::max(least, part) : 0;
}

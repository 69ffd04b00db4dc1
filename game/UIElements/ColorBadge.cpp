/*
 * Reads colour steps from a template field and picks one for a discount. The steps are sorted
 * once, on the first Setup, because the search relies on ascending thresholds.
 */
#include "game/UIElements/ColorBadge.h"

#include <algorithm>

REGISTER_COMPONENT(ColorBadge)

void FieldForm<std::vector<BadgeColors>>::Read(std::string_view text, std::vector<BadgeColors>& value, FieldContext&) {
    const auto words = FieldHelp::Words(text);
    if (words.empty() || words.size() % 3 != 0) FieldHelp::Expected("a value and two colours for each step", text);
    value.clear();
    for (std::size_t i = 0; i < words.size(); i += 3)
        value.push_back({static_cast<float>(FieldHelp::ReadNumber(words[i])), FieldHelp::ReadColor(words[i + 1]),
                         FieldHelp::ReadColor(words[i + 2])});
}

void ColorBadge::Setup(float discountValue, std::string_view textValue) {
    if (!std::exchange(_isSorted, true)) std::ranges::sort(_badgeColors, {}, &BadgeColors::thresholdValue);
    Caption* caption = Get<Caption>();
    if (caption) caption->SetText(textValue);
    // Also protects the step back from the end below, which needs at least one entry.
    if (_badgeColors.empty()) return;

    // With thresholds 10 and 30, a value of 10 takes the first step, 20 the second, and 50 finds
    // none and falls back to the last.
    auto step = std::ranges::find_if(_badgeColors,
                                     [=](const BadgeColors& colors) { return colors.thresholdValue >= discountValue; });
    if (step == _badgeColors.end()) --step;
    if (Plate* plate = Get<Plate>()) plate->SetColor(step->Plate);
    if (caption) caption->SetInk(step->Ink);
}

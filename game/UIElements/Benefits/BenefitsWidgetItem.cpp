/*
 * Stacks rows from the top until the next would cross the bottom padding, and reuses rows from
 * earlier calls.
 */
#include "game/UIElements/Benefits/BenefitsWidgetItem.h"

#include "engine/Scene/Template.h"

REGISTER_COMPONENT(BenefitsWidgetItem)

std::size_t BenefitsWidgetItem::SetBenefits(const std::vector<std::string>& benefits,
                                            const std::vector<LocPair>& formatValues, std::size_t fromPosition,
                                            Vec2 room) {
    std::size_t lines = 0;
    for (float offset = _topPadding; fromPosition + lines < benefits.size(); ++lines) {
        if (lines == _views.size())
            _views.emplace_back(&Template::Create<BenefitView>(_benefitsViewTemplate, &GetObject()));
        BenefitView& view = *_views[lines];
        view.GetObject().SetActive(true);
        view.SetText(benefits[fromPosition + lines], formatValues);
        const float height = view.GetHeight(room.X);
        // In a room 440 high, rows of 100 start at 42, 170 and 298 with the default spacing. The
        // third ends exactly at the limit of 398 and stays; a fourth doesn't fit.
        if (lines > 0 && offset + height > room.Y - _bottomPadding) break;
        view.Place().SetPosition({0, -offset});
        offset += height + _spacing;
    }
    // This also hides the row that was filled for measuring but didn't fit.
    for (std::size_t i = lines; i < _views.size(); ++i)
        _views[i]->GetObject().SetActive(false);
    return fromPosition + lines;
}

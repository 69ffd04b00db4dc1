#pragma once

#include "game/UIElements/Benefits/BenefitView.h"

/// One page of benefits.
class BenefitsWidgetItem : public Component {
    COMPONENT(BenefitsWidgetItem, Component, _benefitsViewTemplate, _topPadding, _bottomPadding, _spacing)

public:
    /// Shows as many benefits from the given index on as fit, but at least one. Returns the index after them.
    std::size_t SetBenefits(const std::vector<std::string>& benefits, const std::vector<LocPair>& formatValues,
                            std::size_t fromPosition, Vec2 room);

private:
    std::string _benefitsViewTemplate;
    float _topPadding = 42;
    float _bottomPadding = 42;
    float _spacing = 28;
    std::vector<Ref<BenefitView>> _views;
};

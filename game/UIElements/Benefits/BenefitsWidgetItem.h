#pragma once

#include "game/UIElements/Benefits/BenefitView.h"

/// One page of benefits.
class BenefitsWidgetItem : public Component {
    COMPONENT(BenefitsWidgetItem, Component, _benefitsViewTemplate, _topPadding, _bottomPadding, _spacing)

public:
    /// Takes as many from that position on as there is room for, and at least one. Gives the position behind them.
    std::size_t SetBenefits(const std::vector<std::string>& benefits, const std::vector<LocPair>& formatValues,
                            std::size_t fromPosition, Vec2 room);

private:
    std::string _benefitsViewTemplate;
    float _topPadding = 42;
    float _bottomPadding = 42;
    float _spacing = 28;
    std::vector<Ref<BenefitView>> _views;
};

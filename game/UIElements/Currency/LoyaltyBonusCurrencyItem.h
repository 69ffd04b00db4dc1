#pragma once

#include "engine/Scene/Object.h"
#include "game/Currencies/Reward.h"

/// The additional rewards of the loyalty system, on a plate of their own.
class LoyaltyBonusCurrencyItem : public Component {
    COMPONENT(LoyaltyBonusCurrencyItem, Component, _itemTemplate, _container)

public:
    void SetUp(const std::vector<Reward>& rewards);

private:
    std::string _itemTemplate = "Prefabs/UIElements/CurrencyItem";
    Ref<Object> _container;
};

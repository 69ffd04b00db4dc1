#pragma once

#include "engine/Scene/Object.h"
#include "game/Currencies/Reward.h"

/// Shows on a tile of the store what the player's trust level adds to the pack. Hidden when that is nothing.
class StoreItemLoyaltyView : public Component {
    COMPONENT(StoreItemLoyaltyView, Component, _bonusTemplate)

public:
    void UpdateBonusIfNeed(const std::vector<Reward>& rewards);

private:
    std::string _bonusTemplate = "Prefabs/UIElements/LoyaltyBonusCurrencyItem";
    Ref<Object> _instancedBonus;
};

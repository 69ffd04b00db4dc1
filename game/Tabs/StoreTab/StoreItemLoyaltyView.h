#pragma once

#include "engine/Scene/Object.h"
#include "game/Currencies/Reward.h"

/// On a tile of the store: what the player's level of trust adds to it. Switched off while that is nothing.
class StoreItemLoyaltyView : public Component {
    COMPONENT(StoreItemLoyaltyView, Component, _bonusTemplate)

public:
    void UpdateBonusIfNeed(const std::vector<Reward>& rewards);

private:
    std::string _bonusTemplate = "Prefabs/UIElements/LoyaltyBonusCurrencyItem";
    Ref<Object> _instancedBonus;
};

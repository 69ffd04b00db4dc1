/*
 * Creates one `CurrencyItem` in the container for each reward; a repeated call appends, since
 * earlier items stay.
 */
#include "game/UIElements/Currency/LoyaltyBonusCurrencyItem.h"

#include "engine/Scene/Template.h"
#include "game/UIElements/Currency/CurrencyItem.h"

REGISTER_COMPONENT(LoyaltyBonusCurrencyItem)

void LoyaltyBonusCurrencyItem::SetUp(const std::vector<Reward>& rewards) {
    for (const Reward& reward : rewards)
        Template::Create<CurrencyItem>(_itemTemplate, _container.Get()).SetReward(reward);
}

/*
 * Lists the product's rewards anew at each info refresh, clearing the old entries so none is
 * doubled, and leaves the booster out if the tile has a label for it.
 */
#include "game/Tabs/StoreTab/StorePurchaseItemAllRewardTypes.h"

#include "game/UIElements/Currency/RewardsContainer.h"

REGISTER_COMPONENT(StorePurchaseItemAllRewardTypes)

void StorePurchaseItemAllRewardTypes::RefreshInfo() {
    Super::RefreshInfo();
    _rewardsContainer->ClearRewards();
    for (const Reward& reward : Data().ActualRewards())
        if (reward.currency != CurrencyType::Booster || !HasBoosterLabel()) _rewardsContainer->AddRewardToView(reward);
}

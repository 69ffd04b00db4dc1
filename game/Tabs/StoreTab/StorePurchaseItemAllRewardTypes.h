#pragma once

#include "game/Tabs/StoreTab/StorePurchaseItem.h"

class RewardsContainer;

/// A purchase tile that lists all rewards of its product.
class StorePurchaseItemAllRewardTypes : public StorePurchaseItem {
    COMPONENT(StorePurchaseItemAllRewardTypes, StorePurchaseItem, _rewardsContainer)

protected:
    void RefreshInfo() override;

private:
    Ref<RewardsContainer> _rewardsContainer;
};

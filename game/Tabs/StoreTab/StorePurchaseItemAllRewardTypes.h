#pragma once

#include "game/Tabs/StoreTab/StorePurchaseItem.h"

class RewardsContainer;

/// A tile that lists everything that comes with its product.
class StorePurchaseItemAllRewardTypes : public StorePurchaseItem {
    COMPONENT(StorePurchaseItemAllRewardTypes, StorePurchaseItem, _rewardsContainer)

protected:
    void RefreshInfo() override;

private:
    Ref<RewardsContainer> _rewardsContainer;
};

#pragma once

#include "game/Tabs/StoreTab/StorePurchaseItem.h"

/// Sells unlimited cards. During their sale it shows the usual price and the time left, and then turns into the usual
/// tile.
class StorePurchaseItemUnlimitedSwipes : public StorePurchaseItem {
    COMPONENT(StorePurchaseItemUnlimitedSwipes, StorePurchaseItem, _boosterTimer, _localizedTimer, _discountTagText)

protected:
    void RefreshInfo() override;
    void RefreshBadge() override;

private:
    bool IsOnSale() const;
    void EndSale();

    Ref<LocalizedTimer> _boosterTimer;
    Ref<LocalizedTimer> _localizedTimer;
    Ref<Label> _discountTagText;
};

#pragma once

#include "game/Tabs/StoreTab/StorePurchaseItem.h"

/// Sells unlimited cards with gems and a booster. It is removed after any purchase.
class StorePurchaseItemBigUltraLavishPack : public StorePurchaseItem {
    COMPONENT(StorePurchaseItemBigUltraLavishPack, StorePurchaseItem, _boosterTimer, _needRemoveAfterPurchase)

protected:
    void RefreshBadge() override;
    void OnPurchaseSuccessReceived(const PurchaseData& purchaseData) override;

private:
    Ref<LocalizedTimer> _boosterTimer;
    bool _needRemoveAfterPurchase = true;
};

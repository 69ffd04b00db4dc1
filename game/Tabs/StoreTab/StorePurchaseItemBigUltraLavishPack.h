#pragma once

#include "game/Tabs/StoreTab/StorePurchaseItem.h"

/// Unlimited cards with gems and a booster. It leaves after any purchase, which may have been a part of it.
class StorePurchaseItemBigUltraLavishPack : public StorePurchaseItem {
    COMPONENT(StorePurchaseItemBigUltraLavishPack, StorePurchaseItem, _boosterTimer, _needRemoveAfterPurchase)

protected:
    void RefreshBadge() override;
    void OnPurchaseSuccessReceived(const PurchaseData& purchaseData) override;

private:
    Ref<LocalizedTimer> _boosterTimer;
    bool _needRemoveAfterPurchase = true;
};

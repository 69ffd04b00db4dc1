/*
 * Replaces the booster label with a timer after each refresh of the tag, and destroys the tile on
 * a purchase event, whichever product it names, unless the flag is off.
 */
#include "game/Tabs/StoreTab/StorePurchaseItemBigUltraLavishPack.h"

#include "game/UIElements/LocalizedTimer.h"

REGISTER_COMPONENT(StorePurchaseItemBigUltraLavishPack)

void StorePurchaseItemBigUltraLavishPack::RefreshBadge() {
    Super::RefreshBadge();
    ShowBoosterIn(_boosterTimer.Get());
}

void StorePurchaseItemBigUltraLavishPack::OnPurchaseSuccessReceived(const PurchaseData& purchaseData) {
    Super::OnPurchaseSuccessReceived(purchaseData);
    if (_needRemoveAfterPurchase) GetObject().Destroy();
}

#pragma once

#include "game/Managers/Gifts/BoosterManager.h"
#include "game/PopUps/Store/StoreItemsBasePopup.h"

/// Tells that the booster has ended, and sells new ones.
class BoosterExpiredPopup : public StoreItemsBasePopup {
    COMPONENT(BoosterExpiredPopup, StoreItemsBasePopup)

public:
    void SetPurchaseSourceInfo(const PurchaseSourceInfo& info) { _purchaseSourceInfo = info; }

protected:
    void OnStart() override;

private:
    PurchaseSourceInfo _purchaseSourceInfo = BoosterManager::ExpiredPopupSourceInfo();
};

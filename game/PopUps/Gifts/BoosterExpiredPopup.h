#pragma once

#include "game/Managers/Gifts/BoosterManager.h"
#include "game/PopUps/Store/StoreItemsBasePopup.h"

/// Says that the booster is over, and offers another one.
class BoosterExpiredPopup : public StoreItemsBasePopup {
    COMPONENT(BoosterExpiredPopup, StoreItemsBasePopup)

public:
    void SetPurchaseSourceInfo(const PurchaseSourceInfo& info) { _purchaseSourceInfo = info; }

protected:
    void OnStart() override;

private:
    PurchaseSourceInfo _purchaseSourceInfo = BoosterManager::ExpiredPopupSourceInfo();
};

#pragma once

#include "game/Managers/BoosterManager.h"
#include "game/Screens/PopupScreen.h"

/// Says that the booster is over, and offers another one.
class BoosterExpiredPopup : public PopupScreen {
    COMPONENT(BoosterExpiredPopup, PopupScreen)

public:
    void SetPurchaseSourceInfo(const PurchaseSourceInfo& info) { _purchaseSourceInfo = info; }

protected:
    void OnStart() override;

private:
    PurchaseSourceInfo _purchaseSourceInfo = BoosterManager::ExpiredPopupSourceInfo();
};

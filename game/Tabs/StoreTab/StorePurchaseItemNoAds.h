#pragma once

#include "game/Tabs/StoreTab/StorePurchaseItem.h"

/// Sells the end of adverts, and explains it on request.
class StorePurchaseItemNoAds : public StorePurchaseItem {
    COMPONENT(StorePurchaseItemNoAds, StorePurchaseItem, _infoButton)

protected:
    void OnCreate() override;

private:
    Ref<Button> _infoButton;
};

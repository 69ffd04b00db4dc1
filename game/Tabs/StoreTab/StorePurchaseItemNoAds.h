#pragma once

#include "game/Tabs/StoreTab/StorePurchaseItem.h"

/// Sells the product that removes adverts. Its info button opens an explanation.
class StorePurchaseItemNoAds : public StorePurchaseItem {
    COMPONENT(StorePurchaseItemNoAds, StorePurchaseItem, _infoButton)

protected:
    void OnCreate() override;

private:
    Ref<Button> _infoButton;
};

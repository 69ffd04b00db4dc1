#pragma once

#include "game/Tabs/StoreTab/StorePurchaseItem.h"

/// Sells a pack with the bonus of the super sale, and ends the sale when its time is up.
class SuperSalePurchaseItem : public StorePurchaseItem {
    COMPONENT(SuperSalePurchaseItem, StorePurchaseItem, _bonusCurrencyItem, _timer)

public:
    /// Hides the timer, because the popup has its own.
    void ShowInPopup();

protected:
    void OnStart() override;
    std::string GetPayload() const override;
    void RefreshBadge() override;

private:
    Ref<CurrencyItem> _bonusCurrencyItem;
    Ref<LocalizedTimer> _timer;
};

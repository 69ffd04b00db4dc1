#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/PopUps/Store/StoreItemsBasePopup.h"

class CurrencyItem;
class TextLocalizer;

/// Says how much of a currency is missing, and sells some. It stays until the player closes it.
class MinistorePopup : public StoreItemsBasePopup {
    COMPONENT(MinistorePopup, StoreItemsBasePopup, _notEnoughAmount, _buttonTitle)

public:
    static void Open(CurrencyType currency, int amount, const PurchaseSourceInfo& info);
    /// The name of its list; nothing, and a line in the log, for a currency that isn't sold so.
    static std::optional<std::string> GetConfigId(CurrencyType currency);

    /// Right after it is created.
    void SetNotEnoughCurrency(CurrencyType currency, int amount, const PurchaseSourceInfo& info);

private:
    Ref<CurrencyItem> _notEnoughAmount;
    Ref<TextLocalizer> _buttonTitle;
};

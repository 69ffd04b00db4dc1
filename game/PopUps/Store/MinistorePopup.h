#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/PopUps/Store/StoreItemsBasePopup.h"

class CurrencyItem;
class TextLocalizer;

/// Says how much of a currency is missing, and sells some of it. It stays open until the player closes it.
class MinistorePopup : public StoreItemsBasePopup {
    COMPONENT(MinistorePopup, StoreItemsBasePopup, _notEnoughAmount, _buttonTitle)

public:
    static void Open(CurrencyType currency, int amount, const PurchaseSourceInfo& info);
    /// The name of the currency's list of items; empty, with a line in the log, when there is none.
    static std::optional<std::string> GetConfigId(CurrencyType currency);

    /// Must be called right after the popup is created.
    void SetNotEnoughCurrency(CurrencyType currency, int amount, const PurchaseSourceInfo& info);

private:
    Ref<CurrencyItem> _notEnoughAmount;
    Ref<TextLocalizer> _buttonTitle;
};

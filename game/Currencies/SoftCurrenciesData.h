#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/Storage/IStorage.h"

/// The saved balances of tickets and tokens. What isn't there is none.
struct SoftCurrenciesData {
    std::optional<std::map<CurrencyType, std::int32_t>> currencyAmounts;

    RECORD(SoftCurrenciesData, currencyAmounts)
    SAVE_ITEM("SoftCurrenciesData")
};

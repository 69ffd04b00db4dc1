#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/Storage/IStorage.h"

/// The saved balances of tickets and tokens. A missing entry is a balance of 0.
struct SoftCurrenciesData {
    std::optional<std::map<CurrencyType, std::int32_t>> currencyAmounts;

    RECORD(SoftCurrenciesData, currencyAmounts)
    SAVE_ITEM("SoftCurrenciesData")
};

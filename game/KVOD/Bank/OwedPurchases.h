#pragma once

#include "game/KVOD/Bank/BankData.h"

class LocalStorage;

/// What was paid for in a save that gave way to another one. The store has long been told that it arrived, so this
/// phone keeps it like a store, and hands it over until the studio holds a save that has it.
struct OwedPurchases {
    std::vector<CompletedPurchase> purchases;

    RECORD(OwedPurchases, purchases)
    SAVE_ITEM("OwedPurchases")

    /// Those that the next save has got as well do no harm here.
    static void TakeOver(const BankData& givenUp, LocalStorage& storage);
};

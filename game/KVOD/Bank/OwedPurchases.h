#pragma once

#include "game/KVOD/Bank/BankData.h"

class LocalStorage;

/// The purchases of a save that was replaced by another one. The store has finished them long ago, so this phone keeps
/// them and delivers them until the studio holds a save that has them.
struct OwedPurchases {
    std::vector<CompletedPurchase> purchases;

    RECORD(OwedPurchases, purchases)
    SAVE_ITEM("OwedPurchases")

    /// Purchases that the other save has as well do no harm: `BankController` delivers none twice.
    static void TakeOver(const BankData& givenUp, LocalStorage& storage);
};

/*
 * Copies the delivered purchases of a save that is being given up into this phone's own list,
 * skips transactions that are there already, and writes the list out at once.
 */
#include "game/KVOD/Bank/OwedPurchases.h"

#include "game/Storage/LocalStorage.h"

void OwedPurchases::TakeOver(const BankData& givenUp, LocalStorage& storage) {
    std::vector<CompletedPurchase>& owed = storage.GetOrNew<OwedPurchases>()->purchases;
    for (const CompletedPurchase& purchase : givenUp.CompletedPurchases)
        if (std::ranges::count(owed, purchase.transactionId, &CompletedPurchase::transactionId) == 0)
            owed.push_back(purchase);
    storage.Save();
    storage.Flush();  // the save that has them is replaced next
}

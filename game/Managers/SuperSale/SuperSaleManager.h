#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Ref.h"
#include "game/Tabs/StoreTab/StoreData.h"

/// The sale that adds gems to some packs, as the store knows it. It isn't built yet: `Game::SuperSaleManager()` is
/// empty, which the store takes for "not running".
class SuperSaleManager : public Referable {
public:
    virtual bool IsEventAvailable() const = 0;
    /// Its own record of a product, whose `Discount` is the bonus in percent; null when it has none.
    virtual const StoreData* TryGetStoreData(const std::string& sku) const = 0;
    virtual TimeSpan GetTimer() const = 0;
    virtual void FinishSuperSale() = 0;
};

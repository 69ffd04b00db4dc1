#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"

#include <string>

/// The offer that pays a pack once more, day by day, as the store knows it. It isn't built yet:
/// `Game::CashbackOfferManager()` is empty, which the store takes for "not running".
class CashbackOfferManager : public Referable {
public:
    virtual bool IsOfferItemAvailable(const std::string& sku) const = 0;
    virtual int GetCashbackDaysAmountBySku(const std::string& sku) const = 0;
    /// Done when the popup has closed, or at once.
    virtual Task<> ShowGuaranteedCashbackPopupIfNeed() = 0;

    Event<> OnOfferEnded;
};

#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "engine/Core/Task.h"

struct BankProduct;

/// The offer that sells VIP for good at a lower price, as the VIP page knows it. It isn't built yet:
/// `Game::PerpetualSubscriptionOfferManager()` is empty, which is taken for "not running".
class PerpetualSubscriptionOfferManager : public Referable {
public:
    virtual bool IsActive() const = 0;
    virtual TimeSpan GetTimer() const = 0;
    /// The cheaper product; null when the store doesn't have it.
    virtual const BankProduct* GetProduct() const = 0;
    virtual std::string GetDiscountText() const = 0;
    /// Whether it has begun.
    virtual bool TryActivationOnSilverVipEnd() = 0;
    /// Done when its popup has closed.
    virtual Task<> ShowPopup() = 0;

    Event<> OnOfferActiveChanged;
};

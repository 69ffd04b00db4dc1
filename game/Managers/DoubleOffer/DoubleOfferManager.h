#pragma once

#include "engine/Core/Event.h"

#include <string>

/// The offer that doubles a pack of gems, as the store knows it. It isn't built yet: `Game::DoubleOfferManager()` is
/// empty, which the store takes for "not running".
class DoubleOfferManager : public Referable {
public:
    virtual bool IsOfferItemAvailable(const std::string& sku) const = 0;
    /// By which it knows a purchase to be doubled.
    virtual std::string GetPayload() const = 0;
    virtual void ShowPopupIfNeed(bool isNeedToStartOffer) = 0;

    Event<> onDoubleOfferFinished;
    Event<> onDoubleOfferPaid;
};

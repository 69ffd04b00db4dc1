#pragma once

#include "game/Purchases/IProductAvailabilityProvider.h"

#include <functional>

class NonConsumableController;

/// A feature that owns non-consumable products.
struct INonConsumablePurchaseHandler : IPurchaseResponsible {
    virtual void Initialize(NonConsumableController& controller) = 0;
    /// One of its products has been bought.
    virtual void PurchaseDataUpdated() = 0;
};

/// A handler that shows its own popup after a purchase.
struct IPurchaseSuccessPopupHandler {
    virtual ~IPurchaseSuccessPopupHandler() = default;
    virtual void ShowSuccessPurchasePopup(std::function<void()> onDestroyAction) = 0;
};

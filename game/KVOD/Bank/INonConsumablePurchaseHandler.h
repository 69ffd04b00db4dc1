#pragma once

#include "game/Purchases/IProductAvailabilityProvider.h"

#include <functional>

class NonConsumableController;

/// A feature that owns products which are bought once.
struct INonConsumablePurchaseHandler : IPurchaseResponsible {
    virtual void Initialize(NonConsumableController& controller) = 0;
    /// One of its products is owned now.
    virtual void PurchaseDataUpdated() = 0;
};

/// A handler that thanks for a purchase in its own way.
struct IPurchaseSuccessPopupHandler {
    virtual ~IPurchaseSuccessPopupHandler() = default;
    virtual void ShowSuccessPurchasePopup(std::function<void()> onDestroyAction) = 0;
};

#pragma once

#include "game/Purchases/IBenefits.h"

/// A source of benefits, for example the subscriptions or the silver VIP.
struct IBenefitsProvider {
    virtual ~IBenefitsProvider() = default;
    virtual bool IsProvidingBenefits(SubscriptionBenefits benefits) = 0;

    /// The answer for this benefit may have changed.
    Event<SubscriptionBenefits> OnBenefitsChanged;
};

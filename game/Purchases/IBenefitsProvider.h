#pragma once

#include "game/Purchases/IBenefits.h"

/// One way of becoming a VIP.
struct IBenefitsProvider {
    virtual ~IBenefitsProvider() = default;
    virtual bool IsProvidingBenefits(SubscriptionBenefits benefits) = 0;

    /// The answer for this benefit may be another one now.
    Event<SubscriptionBenefits> OnBenefitsChanged;
};

#pragma once

#include "engine/Core/Event.h"

/// What a subscription gives.
enum class SubscriptionBenefits { VipPass = 0, DailyCalendar = 1, SilverVipPass = 2 };

/// Knows which benefits the player has now.
struct IBenefits {
    virtual ~IBenefits() = default;
    virtual bool HasBenefits(SubscriptionBenefits benefits) const = 0;

    Event<> OnBenefitsChanged;
};

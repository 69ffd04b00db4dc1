/*
 * Names the benefits and gives the interface for asking which are active and hearing of changes.
 */
#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Record.h"

/// What a subscription grants.
enum class SubscriptionBenefits { VipPass = 0, DailyCalendar = 1, SilverVipPass = 2 };
// A new benefit has to be added here and to the array below, which `BenefitsManager` walks when a
// provider registers.
DESCRIBE_ENUM(SubscriptionBenefits, VipPass, DailyCalendar, SilverVipPass)
inline constexpr std::array AllSubscriptionBenefits{SubscriptionBenefits::VipPass, SubscriptionBenefits::DailyCalendar,
                                                    SubscriptionBenefits::SilverVipPass};

/// Tells which benefits the player has now.
struct IBenefits {
    virtual ~IBenefits() = default;
    virtual bool HasBenefits(SubscriptionBenefits benefits) const = 0;

    // Doesn't say which benefit changed, so listeners have to ask `HasBenefits` again.
    Event<> OnBenefitsChanged;
};

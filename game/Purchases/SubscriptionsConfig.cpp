/*
 * Ties three store configurations to their keys and answers questions about subscription products.
 * Extend adds one billing period to a date, and SubscriptionManager repeats it until the end is no
 * longer past.
 */
#include "game/Purchases/SubscriptionsConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>

static const ConfigRecord<SubscriptionsConfig> passes("subscriptions_config_v2", "Settings/Store", "Subscriptions");
static const ConfigRecord<SubscriptionsBonusConfig> bonus("subscriptions_bonus_config", "Settings/Store",
                                                          "SubscriptionsBonus");
static const ConfigRecord<SubscriptionBenefitsConfig> texts("subscription_benefits_config", "Settings/Store",
                                                            "SubscriptionBenefits");

Date SubscriptionData::Extend(Date date) const {
    switch (DurationType) {
        case SubscriptionDurationType::Days:
            return date + TimeSpan::Days(Duration);
        case SubscriptionDurationType::Weeks:
            // A Duration of 2 gives 14 days.
            return date + TimeSpan::Days(7. * Duration);
        case SubscriptionDurationType::Months:
            // Goes by the calendar, so the number of days differs from month to month.
            return date.AddMonths(Duration);
    }
    // The pass is paid all the same, and the store brings it again at each start until it ends.
    Tirvo::LogError("The duration type of " + Sku + " is out of range, and counts as a month",
                    SubscriptionsConfig::LogChannel);
    // Duration is ignored here. The date still moves forward, which the loop in
    // CalculateExpirationDate relies on.
    return date.AddMonths(1);
}

const SubscriptionData* SubscriptionsConfig::Find(const std::string& sku) const {
    // Matches the exact spelling, and the first of equal entries counts. The pointer leads into
    // the vector, so it holds only while Subscriptions stays unchanged.
    const auto found = std::ranges::find(Subscriptions, sku, &SubscriptionData::Sku);
    return found == Subscriptions.end() ? nullptr : &*found;
}

const SubscriptionData* SubscriptionsConfig::GetSubscription(const std::string& sku) const {
    const SubscriptionData* found = Find(sku);
    if (!found) Tirvo::LogError("Subscription not found, sku = " + sku, LogChannel);
    return found;
}

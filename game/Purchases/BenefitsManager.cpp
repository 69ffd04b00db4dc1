/*
 * Keeps the set of benefits that at least one registered provider grants. Registration and the
 * providers' events both lead to `OnBenefitsChangedListener`, which asks the providers again.
 * Events go out only when a benefit enters or leaves the set.
 */
#include "game/Purchases/BenefitsManager.h"

#include "game/Utils/Tirvo.h"

#include <algorithm>
#include <boost/core/demangle.hpp>

void BenefitsManager::RegisterBenefitsProvider(IBenefitsProvider& provider) {
    if (std::ranges::count(_benefitsProviders, &provider))
        return Tirvo::LogError("Benefits provider " + boost::core::demangle(typeid(provider).name()) +
                               " is already registered");
    _benefitsProviders.push_back(&provider);
    // Counts what the provider grants already, without waiting for its first event. It must be in
    // the list by now, or the listener wouldn't ask it.
    for (SubscriptionBenefits benefit : AllSubscriptionBenefits)
        if (provider.IsProvidingBenefits(benefit)) OnBenefitsChangedListener(benefit);
    provider.OnBenefitsChanged.Add(this, &BenefitsManager::OnBenefitsChangedListener);
}

void BenefitsManager::OnBenefitsChangedListener(SubscriptionBenefits benefit) {
    const bool isActive =
        std::ranges::any_of(_benefitsProviders, [=](auto* provider) { return provider->IsProvidingBenefits(benefit); });
    // When two providers grant VIP and one stops, `isActive` stays true and nothing is raised.
    if (isActive == HasBenefits(benefit)) return;
    if (isActive) {
        // The set changes before the events, so handlers that call `HasBenefits` get the new
        // answer.
        _activeBenefits.insert(benefit);
        OnBenefitsStarted(benefit);
    } else {
        _activeBenefits.erase(benefit);
        OnBenefitsEnded(benefit);
    }
    OnBenefitsChanged();
}

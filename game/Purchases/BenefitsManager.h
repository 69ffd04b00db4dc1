#pragma once

#include "game/Purchases/IBenefitsProvider.h"

#include <set>

/// Knows whether the player has VIP or other benefits, from all their providers.
class BenefitsManager : public Referable, public IBenefits {
public:
    /// The providers are asked in the order of their registration, and stay until the scene ends.
    void RegisterBenefitsProvider(IBenefitsProvider& provider);

    bool HasBenefits(SubscriptionBenefits benefits) const override { return _activeBenefits.contains(benefits); }
    /// Gold or silver.
    bool IsAnyVip() const {
        return HasBenefits(SubscriptionBenefits::VipPass) || HasBenefits(SubscriptionBenefits::SilverVipPass);
    }

    /// `OnBenefitsChanged` follows each of these events.
    Event<SubscriptionBenefits> OnBenefitsStarted;
    Event<SubscriptionBenefits> OnBenefitsEnded;

private:
    void OnBenefitsChangedListener(SubscriptionBenefits benefit);

    std::vector<IBenefitsProvider*> _benefitsProviders;
    std::set<SubscriptionBenefits> _activeBenefits;
};

#pragma once

#include "game/Purchases/IBenefitsProvider.h"

#include <set>

/// Knows whether the player is a VIP, in whatever way that came about. Everybody asks here.
class BenefitsManager : public Referable, public IBenefits {
public:
    /// Providers are asked in this order, and stay as long as the scene.
    void RegisterBenefitsProvider(IBenefitsProvider& provider);

    bool HasBenefits(SubscriptionBenefits benefits) const override { return _activeBenefits.contains(benefits); }
    /// Gold or silver.
    bool IsAnyVip() const {
        return HasBenefits(SubscriptionBenefits::VipPass) || HasBenefits(SubscriptionBenefits::SilverVipPass);
    }

    /// `OnBenefitsChanged` follows each of them.
    Event<SubscriptionBenefits> OnBenefitsStarted;
    Event<SubscriptionBenefits> OnBenefitsEnded;

private:
    void OnBenefitsChangedListener(SubscriptionBenefits benefit);

    std::vector<IBenefitsProvider*> _benefitsProviders;
    std::set<SubscriptionBenefits> _activeBenefits;
};

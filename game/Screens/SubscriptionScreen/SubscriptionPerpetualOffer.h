/*
 * A subscription card whose product can change while it is on the page, so callers have to ask
 * Product() each time and not keep the result.
 */
#pragma once

#include "game/Screens/SubscriptionScreen/BaseSubscriptionOffer.h"

class Caption;
class LocalizedTimer;

/// The card of the perpetual VIP. During its offer it sells the cheaper product.
class SubscriptionPerpetualOffer : public BaseSubscriptionOffer {
    COMPONENT(SubscriptionPerpetualOffer, BaseSubscriptionOffer, _normalObjects, _offerObjects,
              _offerCrossedOutPriceText, _offerDiscountText, _offerTimer)

public:
    const BankProduct& Product() const override;
    void SetProduct(const BankProduct& product, const BankProduct* monthProduct) override;

private:
    void Refresh();

    // Shown while no offer is active; _offerObjects take their place during one.
    std::vector<Ref<Object>> _normalObjects;
    std::vector<Ref<Object>> _offerObjects;
    Ref<Label> _offerCrossedOutPriceText;
    Ref<Caption> _offerDiscountText;
    Ref<LocalizedTimer> _offerTimer;
};

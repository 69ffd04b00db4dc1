#pragma once

#include "game/Screens/SubscriptionScreen/BaseSubscriptionOffer.h"

class SubscriptionBadge;
struct SubscriptionData;

/// The card of a renewing subscription: its length, the price for a month, and the discount.
class SubscriptionOffer : public BaseSubscriptionOffer {
    COMPONENT(SubscriptionOffer, BaseSubscriptionOffer, _number, _title, _pricePerMonthText, _badge)

public:
    static constexpr const char* LogChannel = "BaseSubscriptionOffer";

    void SetProduct(const BankProduct& product, const BankProduct* monthProduct) override;

    /// In percent, rounded up, compared with paying month by month.
    static int GetDiscount(double price, double months, double monthPrice);

private:
    static double GetMonths(const SubscriptionData& data);
    void ShowTitle(const std::string& title);

    Ref<Label> _number;
    Ref<Label> _title;
    Ref<Label> _pricePerMonthText;
    Ref<SubscriptionBadge> _badge;
};

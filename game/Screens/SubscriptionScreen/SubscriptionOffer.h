#pragma once

#include "game/Screens/SubscriptionScreen/BaseSubscriptionOffer.h"

class SubscriptionBadge;
struct SubscriptionData;

/// The card of a pass that renews: how long it is, what a month of it costs, and what that saves.
class SubscriptionOffer : public BaseSubscriptionOffer {
    COMPONENT(SubscriptionOffer, BaseSubscriptionOffer, _number, _title, _pricePerMonthText, _badge)

public:
    static constexpr const char* LogChannel = "BaseSubscriptionOffer";

    void SetProduct(const BankProduct& product, const BankProduct* monthProduct) override;

    /// In percent, rounded up, against paying month by month.
    static int GetDiscount(double price, double months, double monthPrice);

private:
    static double GetMonths(const SubscriptionData& data);
    void ShowTitle(const std::string& title);

    Ref<Label> _number;
    Ref<Label> _title;
    Ref<Label> _pricePerMonthText;
    Ref<SubscriptionBadge> _badge;
};

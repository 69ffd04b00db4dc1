/*
 * Fills the card from the product and its subscription data. The length is converted to months,
 * which gives the price for one month and, when there is a one-month product to compare with, the
 * discount on the badge. Without data or a known length the later steps are skipped.
 */
#include "game/Screens/SubscriptionScreen/SubscriptionOffer.h"

#include "game/Extensions/DateExtensions.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankProduct.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/TimeManager.h"
#include "game/Purchases/SubscriptionsConfig.h"
#include "game/Screens/SubscriptionScreen/SubscriptionBadge.h"
#include "game/Utils/Tirvo.h"

#include <cmath>

REGISTER_COMPONENT(SubscriptionOffer)

void SubscriptionOffer::SetProduct(const BankProduct& product, const BankProduct* monthProduct) {
    Super::SetProduct(product, monthProduct);
    const SubscriptionData* data = Game::GameBalance()->SubscriptionsConfig()->GetSubscription(product.Sku);
    if (!data) return;
    ShowTitle(Localize(data->ShortTitleKey));

    const double months = GetMonths(*data);
    if (months <= 0) return;
    // PriceMicros is in millionths: 60,000,000 for 12 months gives 5 a month.
    const std::string perMonth = Store::ReplaceAmount(product.Price, product.PriceMicros / months / 1e6);
    _pricePerMonthText->SetText(Localize("vip_per_month", {{"price", perMonth}}));

    if (!monthProduct || monthProduct->PriceMicros <= 0 || months <= 1) return;
    _badge->SetDiscount(GetDiscount(product.PriceMicros, months, monthProduct->PriceMicros));
}

// With 48 for 12 months against 5 a month, 1 - 48 / 60 is 0.2, which rounds to 20,000 thousandths
// of a percent and gives 20.
int SubscriptionOffer::GetDiscount(double price, double months, double monthPrice) {
    // Round first: a rounding error would turn exactly 20 % into 21.
    return static_cast<int>(std::ceil(std::round((1 - price / (months * monthPrice)) * 100'000) / 1000));
}

double SubscriptionOffer::GetMonths(const SubscriptionData& data) {
    // Weeks and days are measured against the current month, so a week is 7 / 30 or 7 / 31 of it.
    const double daysOfMonth = DaysInMonth(Game::TimeManager()->UtcNow());
    switch (data.DurationType) {
        case SubscriptionDurationType::Months:
            return data.Duration;
        case SubscriptionDurationType::Weeks:
            return 7. * data.Duration / daysOfMonth;
        case SubscriptionDurationType::Days:
            return data.Duration / daysOfMonth;
    }
    Tirvo::LogError("Can't calculate factor. Exception: unknown duration type", LogChannel);
    return 0;
}

/// The number at the beginning of the title gets a large label of its own.
void SubscriptionOffer::ShowTitle(const std::string& title) {
    // "12 months" gives "12" and "months". Without a leading number the large label is empty.
    const std::size_t digits = std::min(title.find_first_not_of("0123456789"), title.size());
    _number->SetText(title.substr(0, digits));
    _title->SetText(title.substr(std::min(title.find_first_not_of(' ', digits), title.size())));
}

/*
 * Writes how long a VIP still lasts, as an end date when much time is left and as a countdown
 * otherwise. The golden label is worked out from the subscription it is given, the silver one from
 * its manager's time left and end date. The countdowns are written by General, and the words for
 * days are chosen by number.
 */
#include "game/Helpers/SubscriptionHelper.h"

#include "game/Extensions/DateExtensions.h"
#include "game/Game.h"
#include "game/Helpers/General.h"
#include "game/Managers/Localization/LocalDates.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/TimeManager.h"
#include "game/Purchases/SilverVipMembershipManager.h"
#include "game/Purchases/SubscriptionManager.h"

static bool IsMoreThanAMonth(TimeSpan left) {
    // A month is as long as the current one, so in a month of 30 days exactly 30 days left still
    // give a countdown.
    return left.TotalDays() > DaysInMonth(Game::TimeManager()->UtcNow());
}

static std::string ValidUntil(Date end) {
    return Localize("subscription_v2_validuntil", {{"date", LocalDates::ShortDate(end.ToLocal())}});
}

std::optional<std::string> SubscriptionHelper::TryGetExpirationLabelForGoldenSubscription(
    const std::optional<PurchasedSubscription>& subscription) {
    if (!subscription) return {};
    const TimeSpan left = subscription->ExpirationDate - Game::TimeManager()->UtcNow();
    if (left <= TimeSpan()) return {};
    if (IsMoreThanAMonth(left)) return ValidUntil(subscription->ExpirationDate);
    // Shows at most two units, starting with the first that isn't zero: 3 days, 4 hours and 5
    // minutes lose the minutes.
    return Localize("time_left", {{"time", General::GetLocalizedTimer(left, General::GetShortDateFormat(), 1, 2)}});
}

std::string SubscriptionHelper::GetSilverSubscriptionExpirationLabel() {
    const SilverVipMembershipManager& silver = *Game::SilverVipMembershipManager();
    return IsMoreThanAMonth(silver.GetTimeLeft()) ? ValidUntil(silver.EndDate()) : GetSilverTimeLeftText();
}

std::string SubscriptionHelper::GetSilverTimeLeftText() {
    const TimeSpan left = Game::SilverVipMembershipManager()->GetTimeLeft();
    if (left.DayPart() >= 1) return fmt::format("{} {}", Localize("days_left"), left.DayPart());
    // No full day is left here, and two counters are written even if the first is zero: 45 seconds
    // become 0 minutes and 45 seconds.
    return Localize("silver_vip_timer") + " " + General::GetLocalizedTimer(left, General::GetLongDateFormat(), 2, 2);
}

std::string SubscriptionHelper::GetDaysWord(int days) {
    return LocalizePlural("silver_vip_1day", "silver_vip_24days", "silver_vip_days", days);
}

std::string SubscriptionHelper::GetDaysText(int days) {
    return fmt::format("{} {}", days, GetDaysWord(days));
}

/*
 * Checks the carousel's configuration and draws the reward of its loot box. The draw adds up the
 * chances from the rarest item on and takes the first item whose sum reaches the given fraction.
 * IsValid makes sure that these chances lie between 0 and 1 and don't exceed 1 together, and logs
 * the first fault it finds.
 */
#include "game/Managers/AdCarousel/AdCarouselConfig.h"

#include "game/Currencies/CurrenciesSettings.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>
#include <fmt/format.h>

static const ConfigRecord<AdCarouselConfig> carouselRecord(AdCarouselConfig::Key, "Settings/BalanceConfig",
                                                           "_adCarouselConfig");

/// Ten times 0.1 isn't exactly 1.
static constexpr double Tolerance = 1e-6;

std::vector<AdsCarouselLootBoxItemConfig> AdsCarouselLootBoxConfig::Sorted() const {
    auto items = itemConfigs;
    // Stable, so items with equal chances keep the order of the configuration.
    std::ranges::stable_sort(items, {}, &AdsCarouselLootBoxItemConfig::dropChance);
    return items;
}

// With chances of 0.2 and 0.5, a fraction of 0.1 gives the first item and 0.6 the second, as the
// sum is then 0.7. For 0.9 the box is empty.
Reward AdsCarouselLootBoxConfig::GetRewardAt(double fraction) const {
    Reward last;
    double sum = 0;
    for (const auto& [reward, chance] : Sorted()) {
        // Otherwise a fraction of exactly 0 would win an item that has no chance.
        if (chance <= 0) continue;
        sum += static_cast<double>(chance);
        if (fraction <= sum) return reward;
        last = reward;
    }
    // Chances that are meant to make 1 may add up to slightly less. A fraction above that sum
    // still gets the last item instead of an empty box.
    return sum > 1 - Tolerance ? last : Reward();
}

static bool IsPaid(Reward reward) {
    return reward.amount > 0 && CurrenciesSettings::Has(reward.currency);
}

/// Returns what is wrong with the configuration, or "".
static std::string FindFault(const AdCarouselConfig& config) {
    constexpr const char* lessThanOne = "Field amount with index {} of list {} can't be less than or equal zero!";
    if (config.appInstallLaunchDelayHours < 0) return "Field appInstallLaunchDelayHours can't be less than zero!";
    // Written as a negation so that NaN fails too; the same goes for the check of dropChance.
    if (!(config.nonVipFinalAdsCarouselItemConfig.durationInHours > 0))
        return "Field durationInHours can't be less than or equal to zero!";

    const auto& box = config.adsCarouselLootBoxConfig.itemConfigs;
    if (box.empty()) return "List itemConfigs of adsCarouselLootBoxConfig can't be null or empty!";
    double sum = 0;
    for (std::size_t i = 0; i < box.size(); ++i) {
        if (!IsPaid(box[i].reward)) return fmt::format(lessThanOne, i, "itemConfigs");
        if (!(box[i].dropChance >= 0 && box[i].dropChance <= 1))
            return fmt::format(
                "Field dropChance with index {} of list itemConfigs can't be less than zero or greater "
                "than one!",
                i);
        sum += static_cast<double>(box[i].dropChance);
    }
    if (sum > 1 + Tolerance) return "Sum of item drop chances can't be greater than one!";

    const auto& row = config.adsCarouselItemConfigs;
    if (row.empty()) return "List adsCarouselItemConfigs can't be null or empty!";
    for (std::size_t i = 0; i < row.size(); ++i)
        if (!IsPaid(row[i].reward)) return fmt::format(lessThanOne, i, "adsCarouselItemConfigs");
    return "";
}

bool AdCarouselConfig::IsValid() const {
    const std::string fault = FindFault(*this);
    if (!fault.empty()) Tirvo::LogError(fault, LogChannel);
    return fault.empty();
}

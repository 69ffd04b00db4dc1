/*
 * Binds the two config types to their keys and builds the event ids for spending on characters.
 */
#include "game/Analytics/AnalyticsForUA/AnalyticsForUaConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

#include <fmt/format.h>

static const ConfigRecord<AnalyticsForUaConfig> milestones(AnalyticsForUaConfig::Key, "Settings/BalanceConfig",
                                                           "SessionTimeAnalyticsConfig");
static const ConfigRecord<AnalyticsForUaCurrencyConfig> worth(AnalyticsForUaCurrencyConfig::Key,
                                                              "Settings/BalanceConfig", "AnalyticsForUaCurrencyConfig");

std::string AnalyticsForUaEvents::Spent(bool isMale, bool isLgbt, bool isCumulative) {
    // Doubled braces come out as single ones, leaving the placeholder for the controller: a
    // female, LGBT, cumulative event gives "currency_spent_female_lgbt_cumulative_{count}".
    return fmt::format("currency_spent_{}{}{}_{{count}}", isMale ? "male" : "female", isLgbt ? "_lgbt" : "",
                       isCumulative ? "_cumulative" : "");
}

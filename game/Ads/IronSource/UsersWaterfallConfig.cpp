/*
 * Finds the segment for a price among segments that are sorted by their upper limits.
 */
#include "game/Ads/IronSource/UsersWaterfallConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

#include <algorithm>

static const ConfigRecord<UsersWaterfallConfig> record("users_waterfall_config", "Settings/BalanceConfig",
                                                       "UsersWaterfallConfig");

void UsersWaterfallConfig::Initialize() {
    // The binary search in `GetSegmentByPrice` needs this ascending order.
    std::ranges::stable_sort(UserWaterfallSegments, {}, &UserWaterfallSegment::MaximumPrice);
}

const UsersWaterfallConfig::UserWaterfallSegment& UsersWaterfallConfig::GetSegmentByPrice(float price) const {
    if (!IsEnabled) return DefaultUserWaterfallSegment;
    // With limits of 5 and 10, a price of 5 gets the first segment, 7 the second, and 12 the
    // default.
    const auto found = std::ranges::lower_bound(UserWaterfallSegments, price, {}, &UserWaterfallSegment::MaximumPrice);
    return found == UserWaterfallSegments.end() ? DefaultUserWaterfallSegment : *found;
}

#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>
#include <vector>

/// Assigns players to segments by the revenue of their adverts, so that the mediation asks the right networks first.
struct UsersWaterfallConfig : ConfigBase, IInitializable {
    struct UserWaterfallSegment {
        std::string Name;
        float MaximumPrice = 0;  ///< for a thousand adverts; the limit itself belongs to the segment
        RECORD(UserWaterfallSegment, Name, MaximumPrice)
    };

    bool IsEnabled = false;
    std::vector<UserWaterfallSegment> UserWaterfallSegments;
    UserWaterfallSegment DefaultUserWaterfallSegment{"Default", 0};

    void Initialize() override;
    const UserWaterfallSegment& GetSegmentByPrice(float price) const;

    RECORD_OF(UsersWaterfallConfig, ConfigBase, IsEnabled, UserWaterfallSegments, DefaultUserWaterfallSegment)
};

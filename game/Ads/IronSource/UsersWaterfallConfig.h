#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>
#include <vector>

/// Sorts players by what their films pay, so that the mediation asks the right networks first.
struct UsersWaterfallConfig : ConfigBase, IInitializable {
    struct UserWaterfallSegment {
        std::string Name;
        float MaximumPrice = 0;  ///< for a thousand films; it still belongs here
        RECORD(UserWaterfallSegment, Name, MaximumPrice)
    };

    bool IsEnabled = false;
    std::vector<UserWaterfallSegment> UserWaterfallSegments;
    UserWaterfallSegment DefaultUserWaterfallSegment{"Default", 0};

    void Initialize() override;
    const UserWaterfallSegment& GetSegmentByPrice(float price) const;

    RECORD_OF(UsersWaterfallConfig, ConfigBase, IsEnabled, UserWaterfallSegments, DefaultUserWaterfallSegment)
};

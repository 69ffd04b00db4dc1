#pragma once

#include "engine/Core/Record.h"

#include <string>

/// What the studio's services know this build by.
struct EnvironmentBase {
    int AppServiceIdInt = 0;
    std::string AppSecret;
    RECORD(EnvironmentBase, AppServiceIdInt, AppSecret)

    std::string AppServiceId() const { return std::to_string(AppServiceIdInt); }
};

namespace AppEnvironment {

/// As it is set in Settings/AppEnvironment, which a released build brings along.
const EnvironmentBase& GetEnvironment();

}  // namespace AppEnvironment

/*
 * Parses the packaged environment settings on the first call and returns the same object from then
 * on.
 */
#include "game/KVOD/AppEnvironment.h"

#include "engine/Assets/Resources.h"
#include "engine/Core/RecordJson.h"

const EnvironmentBase& AppEnvironment::GetEnvironment() {
    static const auto environment = ReadJson<EnvironmentBase>(Resources::ReadText("Settings/AppEnvironment"));
    return environment;
}

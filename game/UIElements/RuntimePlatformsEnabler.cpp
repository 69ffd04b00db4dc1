/*
 * Switches an object off at start unless its list contains the platform this build was compiled
 * for.
 */
#include "game/UIElements/RuntimePlatformsEnabler.h"

#include <algorithm>

REGISTER_COMPONENT(RuntimePlatformsEnabler)

#if defined(__ANDROID__)
static constexpr RuntimePlatform Current = RuntimePlatform::Android;
#elif defined(__APPLE__)
static constexpr RuntimePlatform Current = RuntimePlatform::IPhonePlayer;
#else
// Every remaining system counts as Linux.
static constexpr RuntimePlatform Current = RuntimePlatform::LinuxPlayer;
#endif

void RuntimePlatformsEnabler::OnStart() {
    // An empty list switches the object off everywhere.
    if (std::ranges::find(enableOn, Current) == enableOn.end()) GetObject().SetActive(false);
}

#pragma once

#include "engine/Scene/Object.h"

enum class RuntimePlatform { Android, IPhonePlayer, LinuxPlayer };
DESCRIBE_ENUM(RuntimePlatform, Android, IPhonePlayer, LinuxPlayer)

/// Keeps its object only where it belongs: the sign-in of one phone maker, for example.
///
///     <Button style="Secondary" RuntimePlatformsEnabler.enableOn="IPhonePlayer LinuxPlayer"/>
class RuntimePlatformsEnabler : public Component {
    COMPONENT(RuntimePlatformsEnabler, Component, enableOn)

protected:
    void OnStart() override {
        if (std::ranges::find(enableOn, Current) == enableOn.end()) GetObject().SetActive(false);
    }

private:
#if defined(__ANDROID__)
    static constexpr RuntimePlatform Current = RuntimePlatform::Android;
#elif defined(__APPLE__)
    static constexpr RuntimePlatform Current = RuntimePlatform::IPhonePlayer;
#else
    static constexpr RuntimePlatform Current = RuntimePlatform::LinuxPlayer;
#endif

    std::vector<RuntimePlatform> enableOn;
};

#pragma once

#include "engine/Scene/Object.h"

enum class RuntimePlatform { Android, IPhonePlayer, LinuxPlayer };
DESCRIBE_ENUM(RuntimePlatform, Android, IPhonePlayer, LinuxPlayer)

/// Activates its object only on certain platforms, for example the sign-in of one phone maker.
///
///     <Button style="Secondary" RuntimePlatformsEnabler.enableOn="IPhonePlayer LinuxPlayer"/>
class RuntimePlatformsEnabler : public Component {
    COMPONENT(RuntimePlatformsEnabler, Component, enableOn)

protected:
    void OnStart() override;

private:
    std::vector<RuntimePlatform> enableOn;
};

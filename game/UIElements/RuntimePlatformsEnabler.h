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
    void OnStart() override;

private:
    std::vector<RuntimePlatform> enableOn;
};

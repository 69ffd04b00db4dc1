#pragma once

#include "engine/Core/Task.h"
#include "engine/Scene/Component.h"

/// A screen that a testers' scene can open directly.
class IScreenWithDebugStart {
public:
    virtual ~IScreenWithDebugStart() = default;
    virtual void SetDebugStart() = 0;
    virtual void DebugStart() = 0;
};

/// Opens such a screen once the game has loaded. Only used in testers' scenes.
class GameDebugStarter : public Component {
    COMPONENT(GameDebugStarter, Component, _debugStartScreen)

protected:
    void OnStart() override { StartScreen().Forget(); }

private:
    Task<> StartScreen();

    Ref<Object> _debugStartScreen;
};

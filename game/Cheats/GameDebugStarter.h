#pragma once

#include "engine/Core/Task.h"
#include "engine/Scene/Component.h"

/// A screen that a scene of its own can open without the way through the game.
class IScreenWithDebugStart {
public:
    virtual ~IScreenWithDebugStart() = default;
    virtual void SetDebugStart() = 0;
    virtual void DebugStart() = 0;
};

/// Begins such a screen once the game has loaded. Only in a testers' scene.
class GameDebugStarter : public Component {
    COMPONENT(GameDebugStarter, Component, _debugStartScreen)

protected:
    void OnStart() override { StartScreen().Forget(); }

private:
    Task<> StartScreen();

    Ref<Object> _debugStartScreen;
};

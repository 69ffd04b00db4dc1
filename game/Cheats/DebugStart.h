#pragma once

#include "engine/Scene/Component.h"

/// The settings with which a testers' scene changes the start of the game.
class DebugStart : public Component {
    COMPONENT(DebugStart, Component, _debugChooseEnviroment)

public:
    bool ChoosesEnvironment() const { return _debugChooseEnviroment; }

private:
    bool _debugChooseEnviroment = false;
};

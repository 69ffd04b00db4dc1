#pragma once

#include "engine/Scene/Component.h"

/// What a testers' scene changes about the start of the game.
class DebugStart : public Component {
    COMPONENT(DebugStart, Component, _debugChooseEnviroment)

public:
    bool ChoosesEnvironment() const { return _debugChooseEnviroment; }

private:
    bool _debugChooseEnviroment = false;
};

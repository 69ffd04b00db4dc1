#pragma once

#include "engine/Core/Event.h"
#include "engine/Scene/Component.h"

class Button;

/// The buttons between two levels of "Kind hand": pay for the next level, or restart the game.
class LevelGate : public Component {
    COMPONENT(LevelGate, Component, _playButton, _restartButton)

public:
    Event<> OnPassed;
    Event<> OnRestarted;

protected:
    void OnCreate() override;
    void OnEnable() override;

private:
    Ref<Button> _playButton;
    Ref<Button> _restartButton;
};

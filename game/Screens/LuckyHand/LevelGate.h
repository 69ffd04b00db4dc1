#pragma once

#include "engine/Core/Event.h"
#include "engine/Scene/Component.h"

class Button;

/// The two ways at the border of a level of "Kind hand": pay and go on, or start over.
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

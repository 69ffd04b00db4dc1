#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Scene/Object.h"

/// Slowly zooms the picture of a date in with one line and out with a later one. The background and the character move
/// by different amounts. It stops when the player stops tapping, so that the frame loop can sleep.
class CutsceneCamera : public Component {
    COMPONENT(CutsceneCamera, Component, _place, _person)

public:
    /// Begins the next zoom, unless one is still running.
    void Breathe();

private:
    Ref<Object> _place;
    Ref<Object> _person;

    TweenRef _breath;
    bool _isNear = false;
};

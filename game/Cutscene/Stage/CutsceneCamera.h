#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Scene/Object.h"

/// Slowly zooms the picture of a date in with one line and out with a later one. The background and the character move
/// by different amounts. It stops when the player stops tapping, so that the frame loop can sleep.
class CutsceneCamera : public Component {
    COMPONENT(CutsceneCamera, Component, _place, _person, _placeZoom, _personZoom, _breathSeconds)

public:
    /// Begins the next zoom, unless one is still running.
    void Breathe();

private:
    Ref<Object> _place;
    Ref<Object> _person;
    float _placeZoom = 1.04f;
    float _personZoom = 1.02f;
    double _breathSeconds = 5;

    TweenRef _breath;
    bool _isNear = false;
};

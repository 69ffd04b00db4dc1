#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Scene/Object.h"

/// Lets the picture of a date breathe: with one line it draws slowly nearer, with a later one it draws back, and the
/// place and the person move by different amounts. It comes to rest when the player does, and so does the phone.
class CutsceneCamera : public Component {
    COMPONENT(CutsceneCamera, Component, _place, _person, _placeZoom, _personZoom, _breathSeconds)

public:
    /// A breath that is under way is finished first.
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

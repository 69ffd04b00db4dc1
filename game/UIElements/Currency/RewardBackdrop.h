#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/CanvasGroup.h"

/// The dusk behind flying rewards. All of them share it, and it lifts when the last one has arrived.
class RewardBackdrop : public Component {
    COMPONENT(RewardBackdrop, Component, _fadeDuration)

public:
    /// Only a dark one takes the player's taps, until each that darkened it has let them through.
    void Hold(bool darken);
    void LetTapsThrough();
    void Release();

private:
    TweenRef FadeTo(float alpha);

    double _fadeDuration = 0.3;
    int _holders = 0;
    int _tapTakers = 0;
    TweenRef _fade;
};

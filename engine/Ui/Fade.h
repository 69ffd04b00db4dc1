#pragma once

#include "engine/Motion/Tween.h"

/// Moves the alpha of anything that has one: a picture, a text, a whole group.
template <class T>
TweenRef Fade(T& shown, float alpha, double seconds) {
    return Tweens::To<float>([&shown] { return shown.GetAlpha(); }, [&shown](float now) { shown.SetAlpha(now); }, alpha,
                             seconds)
        ->BindTo(shown)
        ->SetTarget(shown);
}

#pragma once

#include "engine/Motion/Tween.h"

/// Animates the alpha of a picture, a text or a group.
template <class T>
TweenRef Fade(T& shown, float alpha, double seconds) {
    return Tweens::To<float>([&shown] { return shown.GetAlpha(); }, [&shown](float now) { shown.SetAlpha(now); }, alpha,
                             seconds)
        ->BindTo(shown)
        ->SetTarget(shown);
}

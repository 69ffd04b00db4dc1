#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/CanvasGroup.h"

/// The background behind flying rewards, shared by all trails. It fades out when the last one has ended.
class RewardBackdrop : public Component {
    COMPONENT(RewardBackdrop, Component, _fadeDuration)

public:
    /// A darkened background blocks taps until each trail that darkened it has called `LetTapsThrough`.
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

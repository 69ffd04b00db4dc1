#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/CanvasGroup.h"

/// Fades its object in and out.
class FadeAnimator : public Component {
    COMPONENT(FadeAnimator, Component, _canvasGroup, _fadeInDuration, _fadeOutDuration, _fadeInTargetValue,
              _fadeOutTargetValue)

public:
    /// Activates the object first.
    void FadeIn(std::function<void()> onCompleteAction = nullptr);
    /// The object stays active; the action may deactivate it.
    void FadeOut(std::function<void()> onCompleteAction = nullptr);

private:
    void Begin(float from, float to, double seconds, std::function<void()> onCompleteAction);

    Ref<CanvasGroup> _canvasGroup;  ///< the one of the same object, unless the template sets another one
    double _fadeInDuration = 0.16;
    double _fadeOutDuration = 0.16;
    float _fadeInTargetValue = 1;
    float _fadeOutTargetValue = 0;
    int _lastFade = 0;
};

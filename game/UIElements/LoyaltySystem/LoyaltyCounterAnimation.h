#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/CanvasGroup.h"

/// Vori comes up behind a counter, hugs it, and lets go again. What she adds follows.
class LoyaltyCounterAnimation : public Component {
    COMPONENT(LoyaltyCounterAnimation, Component, _bodyCanvasGroup, _hands, _leftHandImage, _rightHandImage,
              _fadeDuration, _huggingScale, _huggingRotation, _huggingDuration, _handsWay, _handsGap)

public:
    /// Goes by itself at the end.
    void Animate(Object& counter, std::function<void()> onComplete);

protected:
    void OnDestroy() override;

private:
    void Hug(float part);

    Ref<CanvasGroup> _bodyCanvasGroup;
    Ref<Object> _hands;  ///< in front of the counter
    Ref<Object> _leftHandImage;
    Ref<Object> _rightHandImage;
    double _fadeDuration = 0.3;
    float _huggingScale = 1.2f;
    float _huggingRotation = 15;  ///< degrees
    double _huggingDuration = 0.3;
    float _handsWay = 64;  ///< from outside to the counter's ends
    float _handsGap = 12;  ///< so that they cover no digit

    Ref<Object> _counter;
};

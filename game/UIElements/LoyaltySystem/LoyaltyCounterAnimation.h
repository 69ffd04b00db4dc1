#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/CanvasGroup.h"

/// The animation in which Vori hugs a counter before the loyalty bonus is paid.
class LoyaltyCounterAnimation : public Component {
    COMPONENT(LoyaltyCounterAnimation, Component, _bodyCanvasGroup, _hands, _leftHandImage, _rightHandImage,
              _fadeDuration, _huggingScale, _huggingRotation, _huggingDuration)

public:
    /// Destroys its object at the end.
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

    Ref<Object> _counter;
};

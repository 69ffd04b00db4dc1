#pragma once

#include "engine/Ui/Pointer.h"
#include "game/Screens/PopupScreen.h"

/// The panel with the counters of all currencies, which slides in from above. It closes at a touch beside it, and when
/// another screen opens.
class CurrencyCountersPanel : public PopupScreen {
    COMPONENT(CurrencyCountersPanel, PopupScreen, _countersParent, _closeButtonArrow, _animationContainer,
              _animationTime, _countersActivationPoint)

public:
    bool KeepScreenBelowInteractable() const override { return true; }

protected:
    void OnStart() override;
    TweenRef StartShowTween() override;
    TweenRef StartHideTween() override;

private:
    TweenRef FadeCounters(float to);
    void CloseIfCovered();
    void CloseIfBeside(const PointerEvent& press);

    Ref<CanvasGroup> _countersParent;
    Ref<Object> _closeButtonArrow;
    Ref<Object> _animationContainer;
    float _animationTime = 0.05f;
    float _countersActivationPoint = 0.4f;  ///< the part of the animation after which the counters appear
    float _slideHeight = 0;
};

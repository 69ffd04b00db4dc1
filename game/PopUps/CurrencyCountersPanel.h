#pragma once

#include "engine/Ui/Pointer.h"
#include "game/Screens/PopupScreen.h"

/// Everything that the player has, on a sheet that slides in from above. It leaves at a touch beside it, and when
/// anything else opens.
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
    float _countersActivationPoint = 0.4f;  ///< the part of the way after which the counters appear
    float _slideHeight = 0;
};

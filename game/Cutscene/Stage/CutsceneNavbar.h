#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"

/// The bar with the back button of a date and the player's gems. It is hidden until it is needed; a tap on its area
/// shows or hides it.
class CutsceneNavbar : public Component, public ClickListener {
    COMPONENT(CutsceneNavbar, Component, _fadeDuration, _backButton, _canvasGroup)

public:
    Event<> OnBackPressed;

    /// True from the beginning of the fade in to that of the fade out.
    bool IsShowing() const { return _isShowing; }
    /// True while the bar stays visible when the player taps on.
    bool IsForcedShowing() const { return _isForcedShowing; }
    void Show(bool isForce);
    /// The delay lets the gems counter finish.
    void Hide(bool isForce, double delay = 0);

    void OnPointerClick(PointerEvent& event) override;

protected:
    void OnCreate() override;

private:
    void FadeTo(bool isShowing, double delay);

    double _fadeDuration = 0.5;
    Ref<Button> _backButton;
    Ref<CanvasGroup> _canvasGroup;

    bool _isShowing = false;
    bool _isForcedShowing = false;
};

#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"

/// The way out of a date, and the player's gems. It keeps out of the picture until it is needed; a tap on its place
/// calls it or sends it away.
class CutsceneNavbar : public Component, public ClickListener {
    COMPONENT(CutsceneNavbar, Component, _fadeDuration, _backButton, _canvasGroup)

public:
    Event<> OnBackPressed;

    /// Also while it fades in, and no longer while it fades out.
    bool IsShowing() const { return _isShowing; }
    /// It stays when the player goes on.
    bool IsForcedShowing() const { return _isForcedShowing; }
    void Show(bool isForce);
    /// The delay is for gems that are still being counted down.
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

#pragma once

#include "engine/Motion/ClipPlayer.h"
#include "engine/Ui/Pointer.h"

/// A hint over a card. Once it has faded in, a tap closes it.
class CardHintWithAnimation : public Component, public ClickListener {
    COMPONENT(CardHintWithAnimation, Component, _animation)

public:
    static constexpr double FadeTime = 0.3;

    void Show();
    void Hide();
    void TryHiding();
    bool CanHide() const { return _isShown && !_locked; }
    /// True until the hint has faded out.
    bool IsShown() const { return _isShown; }

    Event<> OnHide;

    void OnPointerClick(PointerEvent&) override { TryHiding(); }

private:
    TweenRef FadeTo(float alpha);

    Ref<ClipPlayer> _animation;  ///< may be missing; its clip "Play" begins when the hint is there

    bool _isShown = false;
    bool _locked = false;
};

/*
 * Fades a hint in and out, killing the previous fade each time. While _locked is set, TryHiding
 * does nothing, so a tap can't reverse a running fade, but Hide can.
 */
#include "game/Tabs/CharacterChooserTab/Onboarding/CardHintWithAnimation.h"

#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Fade.h"

REGISTER_COMPONENT(CardHintWithAnimation)

TweenRef CardHintWithAnimation::FadeTo(float alpha) {
    _locked = true;
    CanvasGroup& group = GetObject().GetOrAdd<CanvasGroup>();
    Tweens::KillOf(group);
    return Fade(group, alpha, FadeTime)->OnComplete([this] { _locked = false; });
}

void CardHintWithAnimation::Show() {
    _isShown = true;
    GetObject().SetActive(true);
    GetObject().GetOrAdd<CanvasGroup>().SetAlpha(0);
    FadeTo(1)->OnComplete([this] {
        if (_animation) _animation->SetTrigger("Play");
    });
}

void CardHintWithAnimation::Hide() {
    if (!_isShown) return;
    FadeTo(0)->OnComplete([this] {
        // Cleared before OnHide, so that listeners asking IsShown already get false.
        _isShown = false;
        GetObject().SetActive(false);
        OnHide();
    });
}

void CardHintWithAnimation::TryHiding() {
    if (CanHide()) Hide();
}

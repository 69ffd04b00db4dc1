/*
 * Sets the whole text first, because its characters must be counted, then runs a looping tween
 * over the number shown.
 */
#include "game/UIElements/Animations/TextAnimator.h"

REGISTER_COMPONENT(TextAnimator)

void TextAnimator::StartAnimation() {
    StopAnimation();
    _field->SetText(_text);
    const int letters = _field->CharacterCount();
    const auto set = [this](int shown) { _field->SetShown(shown); };
    // Ten characters at 0.3 seconds each take 3 seconds.
    _tweener = Tweens::Value<int>(0, letters, _durationPerCharSeconds * letters, set);
    _tweener->SetEase(Ease::Curve::Linear)->SetLoops(-1)->BindTo(*this);
}

void TextAnimator::StopAnimation() {
    if (_tweener) _tweener->Kill();
    _tweener = nullptr;
}

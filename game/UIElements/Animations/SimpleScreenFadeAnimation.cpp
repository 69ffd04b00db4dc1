/*
 * Hides both groups on creation, then fades them in one after the other and unlocks the controls
 * at the end.
 */
#include "game/UIElements/Animations/SimpleScreenFadeAnimation.h"

#include "engine/Ui/Fade.h"

REGISTER_COMPONENT(SimpleScreenFadeAnimation)

void SimpleScreenFadeAnimation::OnCreate() {
    if (_backgroundFadeTime > 0) _background->SetAlpha(0);
    // Without a fade time the controls keep their alpha and stay usable during the background's
    // fade.
    if (_uiFadeTime <= 0) return;
    _ui->SetAlpha(0);
    _ui->SetInteractable(false);
}

void SimpleScreenFadeAnimation::OnStart() {
    const SequenceRef sequence = Tweens::MakeSequence();
    sequence->Append(Fade(*_background, 1, _backgroundFadeTime));
    sequence->Append(Fade(*_ui, 1, _uiFadeTime));
    sequence->BindTo(*this)->OnComplete([this] {
        _ui->SetInteractable(true);
        onCompleted();
    });
}

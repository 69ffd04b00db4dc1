/*
 * Turns the object for as long as it is enabled, and fades its graphic in and out separately. The
 * turning belongs to the object and the fade to the graphic, so either can be stopped alone.
 */
#include "game/UIElements/Spinner.h"

#include "engine/Ui/Fade.h"

REGISTER_COMPONENT(Spinner)

static constexpr double FadeSeconds = 0.1;

Graphic* Spinner::Image() {
    if (!_image) _image = Get<Graphic>();
    return _image.Get();
}

void Spinner::OnEnable() {
    Tweens::Turn(GetObject(), -360, _duration, true)->SetEase(Ease::Curve::Linear)->SetLoops(-1);
}

void Spinner::OnDisable() {
    Tweens::KillOf(GetObject());
    Place().SetRotation(0);
    if (Image()) Tweens::KillOf(*_image, true);
}

void Spinner::Show(bool isImmediate) {
    // Comes before the activation, so that a Hide that is still fading can't deactivate the object
    // afterwards.
    if (Image()) Tweens::KillOf(*_image, true);
    GetObject().SetActive(true);
    if (_image) Fade(*_image, 1, isImmediate ? 0 : FadeSeconds);
}

void Spinner::Hide(bool isImmediate) {
    if (!Image()) return;
    Tweens::KillOf(*_image, true);
    Fade(*_image, 0, isImmediate ? 0 : FadeSeconds)->OnComplete([this] { GetObject().SetActive(false); });
}

void Spinner::ChangeColor(Color color) {
    if (Image()) _image->SetColor(color);
}

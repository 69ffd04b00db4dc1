/*
 * Moves a slider to the session's progress and colours the lips by the slider's value, not by the
 * requested one.
 */
#include "game/Chat/BlowAKissProgress/BlowKissProgressBar.h"

REGISTER_COMPONENT(BlowKissProgressBar)

void BlowKissProgressBar::OnCreate() {
    _restColor = _lips->GetColor();
    _slider->OnChanged.Add(this, [this](float value) { _lips->SetColor(value > 0.995f ? _fullColor : _restColor); });
}

void BlowKissProgressBar::UpdateProgressBar(float progress) {
    _slider->MoveTo(progress / 100, _fillDuration);
}

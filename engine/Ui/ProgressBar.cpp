#include "engine/Ui/ProgressBar.h"

#include "engine/Core/Clock.h"

#include <cmath>

void ProgressBar::OnEnable() {
    Show();
}

void ProgressBar::SetValue(float value) {
    if (_move) _move->Kill();
    value = Clamp01(value);
    if (value == _value) return;
    _value = value;
    Show();
    OnChanged(_value);
}

TweenRef ProgressBar::MoveTo(float value, double seconds) {
    if (_move) _move->Kill();
    const auto move = [this](float now) {
        _value = now;
        Show();
        OnChanged(_value);
    };
    _move = Tweens::Value<float>(_value, Clamp01(value), seconds < 0 ? _fillSeconds : seconds, move);
    return _move->SetEase(Ease::Out)->BindTo(*this);
}

void ProgressBar::Show() {
    const float count = static_cast<float>(_fills.size());
    for (std::size_t i = 0; i < _fills.size(); ++i) {
        if (!_fills[i]) continue;
        const float part = Clamp01(_value * count - static_cast<float>(i));
        Placement& fill = _fills[i]->Place();
        fill.SetAnchors({0, fill.AnchorMin().Y}, {part, fill.AnchorMax().Y});
        _fills[i]->SetActive(part > 0);
    }
}

void Ring::Draw(Renderer& renderer) {
    const Box box = Place().Local();
    const float size = std::min(box.Width(), box.Height());
    Arc arc{box.Centre(), size / 2, _width > 0 ? _width : size / 8};
    if (_track.A > 0) {
        arc.Tint = _track * GetShade();
        renderer.Draw(arc);
    }
    const double turn = _turnSeconds > 0 ? std::fmod(Clock::SinceStart() / _turnSeconds, 1) : 0;
    arc.From = static_cast<float>(turn * 360);
    arc.Sweep = 360 * Clamp01(_value);
    arc.Tint = DrawnColor();
    renderer.Draw(arc);
}

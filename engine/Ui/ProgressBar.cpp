#include "engine/Ui/ProgressBar.h"

#include "engine/Core/Clock.h"
#include "engine/Scene/Template.h"

#include <cmath>
#include <numbers>

/// The colour of a place on a ring, given as degrees clockwise from upward.
static Color ColorAt(const Gradient& gradient, float degrees) {
    const float along = std::cos((degrees - gradient.Angle) * std::numbers::pi_v<float> / 180) / 2 + 0.5f;
    for (std::size_t i = 1; i < gradient.Stops.size(); ++i) {
        const Gradient::Stop& from = gradient.Stops[i - 1];
        const Gradient::Stop& to = gradient.Stops[i];
        if (along > to.At && i + 1 < gradient.Stops.size()) continue;
        return Mix(from.Tint, to.Tint, to.At > from.At ? Clamp01((along - from.At) / (to.At - from.At)) : 1);
    }
    return Color::White;
}

void ProgressBar::OnCreate() {
    if (!_fills.empty()) return;
    for (int i = 0; i < _steps; ++i) {
        Object& track = _steps == 1
                            ? GetObject()
                            : Template::CreateFrom(R"(<Plate name="Step" style="Step"/>)", "ProgressBar", &GetObject());
        _fills.emplace_back(&Template::CreateFrom(R"(<Plate name="Fill" style="Fill"/>)", "ProgressBar", &track));
    }
}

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
    Arc arc{box.Centre(), size / 2, _thickness > 0 ? _thickness : size / 8};
    if (_track.A > 0) {
        arc.Tint = _track * GetShade();
        renderer.Draw(arc);
    }
    const double turn = _roundTime > 0 ? std::fmod(Clock::SinceStart() / _roundTime, 1) : 0;
    arc.From = static_cast<float>(turn * 360);
    arc.Sweep = 360 * Clamp01(_amount);
    arc.Tint = DrawnColor();
    if (!_gradient || IsMuted()) {
        renderer.Draw(arc);
        return;
    }
    // Short pieces with round ends, each in the colour of its place.
    const float end = arc.From + arc.Sweep;
    const int pieces = static_cast<int>(std::ceil(arc.Sweep / 6));
    arc.Sweep = std::min(arc.Sweep, 6.f);
    for (int i = 0; i < pieces; ++i) {
        arc.Tint = ColorAt(*_gradient, arc.From + arc.Sweep / 2) * DrawnColor();
        renderer.Draw(arc);
        arc.From = std::min(arc.From + 6, end - arc.Sweep);
    }
}

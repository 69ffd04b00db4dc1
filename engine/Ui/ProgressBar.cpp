/*
 * Shows a value from 0 to 1 by stretching fills over their tracks. SetValue jumps there, MoveTo
 * lets a tween write the value; both lead to Show, which derives the anchors of the fills from
 * _value, and then raise OnChanged. OnCreate makes the fills if there are none yet.
 */
#include "engine/Ui/ProgressBar.h"

#include "engine/Scene/Template.h"

REGISTER_COMPONENT(ProgressBar)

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
    // Writes _value itself, since SetValue would kill the tween that is calling.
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
        // With 4 fills, 0.6 gives 2.4: two full fills, one at 0.4 and an empty one.
        const float part = Clamp01(_value * count - static_cast<float>(i));
        Placement& fill = _fills[i]->Place();
        fill.SetAnchors({0, fill.AnchorMin().Y}, {part, fill.AnchorMax().Y});
        if (_minWidth > 0) {
            const float width = part * _fills[i]->Parent()->Place().Size().X;
            // Tops up what the anchors give: 10 wide with a minimum of 16 adds 6.
            fill.SetSizeDelta({std::max(0.f, _minWidth - width), fill.SizeDelta().Y});
        }
        _fills[i]->SetActive(part > 0);
    }
}

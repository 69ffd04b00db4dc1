#include "engine/Ui/Toggle.h"

#include "engine/Core/Clock.h"
#include "engine/Ui/CanvasGroup.h"

#include <algorithm>
#include <cmath>

static constexpr double ChangeSeconds = 0.16;

Toggle* ToggleGroup::Chosen() const {
    for (const Ref<Toggle>& toggle : _toggles)
        if (toggle && toggle->IsOn()) return toggle.Get();
    return nullptr;
}

bool ToggleGroup::HasOther(const Toggle& toggle) const {
    return std::any_of(_toggles.begin(), _toggles.end(),
                       [&](const Ref<Toggle>& other) { return other && other->IsOn() && !(other == &toggle); });
}

void ToggleGroup::SwitchOthersOff(const Toggle& toggle, bool tells) {
    for (const Ref<Toggle>& other : std::vector(_toggles))
        if (other && !(other == &toggle)) other->Set(false, tells);
}

void ToggleGroup::Join(Toggle& toggle) {
    std::erase_if(_toggles, [&](const Ref<Toggle>& other) { return !other || other == &toggle; });
    if (toggle.IsOn()) SwitchOthersOff(toggle, false);
    _toggles.emplace_back(&toggle);
}

void ToggleGroup::Part(Toggle& toggle) {
    std::erase_if(_toggles, [&](const Ref<Toggle>& other) { return !other || other == &toggle; });
}

/// Follows the chosen toggle, wherever the layout puts it.
void ToggleGroup::OnLateUpdate() {
    const double now = Clock::SinceStart();
    const float seconds = static_cast<float>(now - std::exchange(_last, now));
    if (!_marker) return;
    const Toggle* chosen = Chosen();
    _marker->SetActive(chosen != nullptr);
    if (!chosen) {
        _marked = {};
        return;
    }
    Placement& marker = _marker->Place();
    const Placement& place = chosen->Place();
    const Vec2 centre = place.LocalPosition() + place.Local().Centre();
    const Vec2 there = centre - marker.Local().Centre();
    const Vec2 size = place.Size();
    const Vec2 here = marker.LocalPosition();
    const float part = !_marked ? 1 : 1 - std::exp(-seconds * 5 / static_cast<float>(std::max(_markerSeconds, 0.001)));
    const bool isNear = (there - here).Length() < 0.5f && (size - marker.Size()).Length() < 0.5f;
    marker.SetSize(isNear ? size : Mix(marker.Size(), size, part));
    marker.SetLocalPosition(isNear ? there : Mix(here, there, part));
    _marked = const_cast<Toggle*>(chosen);
}

void Toggle::OnCreate() {
    if (_knob) _knobX = _knob->Place().Position().X;
    if (_group) _group->Join(*this);
}

void Toggle::OnEnable() {
    Selectable::OnEnable();
    Show(true);
}

void Toggle::OnDestroy() {
    if (_group) _group->Part(*this);
}

void Toggle::SetGroup(ToggleGroup* group) {
    if (_group) _group->Part(*this);
    _group = group;
    if (group) group->Join(*this);
}

void Toggle::OnPointerClick(PointerEvent& event) {
    if (event.IsPrimary && IsInteractable()) SetOn(!_isOn);
}

void Toggle::Set(bool isOn, bool tells) {
    if (_isOn == isOn) return;
    if (!isOn && tells && _group && !_group->MayBeEmpty() && !_group->HasOther(*this)) return;
    _isOn = isOn;
    const Ref<Toggle> self = this;
    if (isOn && _group) _group->SwitchOthersOff(*this, tells);
    if (!self) return;
    Show(!IsWorking());
    if (tells) OnChanged(_isOn);
}

void Toggle::Show(bool isInstant) {
    const auto show = [this](float part) {
        _part = part;
        const auto fade = [](const std::vector<Ref<Object>>& objects, float alpha) {
            for (const Ref<Object>& object : objects) {
                if (!object) continue;
                object->GetOrAdd<CanvasGroup>().SetAlpha(alpha);
                object->SetActive(alpha > 0);
            }
        };
        fade(_on, part);
        fade(_off, 1 - part);
        for (const Ref<Graphic>& graphic : _tinted)
            if (graphic) graphic->SetColor(Mix(_offTint, _onTint, part));
        if (_knob) _knob->Place().SetPosition({_knobX + part * _knobWay, _knob->Place().Position().Y});
    };
    if (_change) _change->Kill();
    const float to = _isOn ? 1 : 0;
    if (isInstant) {
        show(to);
    } else {
        _change = Tweens::Value<float>(_part, to, ChangeSeconds, show);
        _change->SetEase(Ease::Out)->BindTo(*this);
    }
    OnToggled(_isOn, isInstant);
}

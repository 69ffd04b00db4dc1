/*
 * Keeps controls that are on or off, groups that hold at most one active toggle, and a marker that
 * slides behind it. Taps and setters meet in `Toggle::Set`, which asks the group whether the
 * change is allowed, has it switch the others off, updates the looks and raises the events. A
 * toggle joins its group in `OnCreate` and parts from it in `OnDestroy`. The marker isn't told of
 * changes: it asks the group for `Chosen` whenever it is arranged.
 */
#include "engine/Ui/Toggle.h"

#include "engine/Core/Clock.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Caption.h"

#include <algorithm>
#include <cmath>

REGISTER_COMPONENT(ToggleGroup)
REGISTER_COMPONENT(ToggleMarker)
REGISTER_COMPONENT(Toggle)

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
    // Walks over a copy, because `Set` can raise `OnChanged`, and a listener may join or part
    // toggles and so change `_toggles`.
    for (const Ref<Toggle>& other : std::vector(_toggles))
        if (other && !(other == &toggle)) other->Set(false, tells);
}

// Removes empty references and an earlier entry of the same toggle, so joining twice leaves one
// entry. A newcomer that is on wins: the others go off without raising `OnChanged`.
void ToggleGroup::Join(Toggle& toggle) {
    std::erase_if(_toggles, [&](const Ref<Toggle>& other) { return !other || other == &toggle; });
    if (toggle.IsOn()) SwitchOthersOff(toggle, false);
    _toggles.emplace_back(&toggle);
}

void ToggleGroup::Part(Toggle& toggle) {
    std::erase_if(_toggles, [&](const Ref<Toggle>& other) { return !other || other == &toggle; });
}

void ToggleMarker::OnEnable() {
    _marked = {};
    Layout::MarkAlone(GetObject());
}

/// The layout places the toggles first, and this marker after them.
void ToggleMarker::OnLateUpdate() {
    Layout::MarkAlone(GetObject());
}

void ToggleMarker::Arrange() {
    const ToggleGroup* group = FindAbove<ToggleGroup>();
    const Ref<Toggle> chosen = group ? group->Chosen() : nullptr;
    GetObject().GetOrAdd<CanvasGroup>().SetAlpha(chosen ? 1.f : 0.f);
    const Object* parent = GetObject().Parent();
    if (!chosen || !parent) {
        _marked = {};
        return;
    }
    const double now = Clock::SinceStart();
    const auto boxOf = [&](const Placement& place) {
        const Vec2 middle = place.LocalPosition() + place.Local().Centre() - parent->Place().Local().Min;
        return Box::Around(middle, place.Size());
    };
    if (!(_marked == chosen)) {
        // The first marking sets the start `_seconds` back, so `part` is 1 at once and the marker
        // appears in place instead of sliding in.
        _since = _marked ? now : now - _seconds;
        _from = boxOf(Place());
        _marked = chosen;
    }
    const Box to = boxOf(chosen->Place());
    // With `_seconds` at 0.2, 0.05 seconds after the change give 0.25 before easing. Zero seconds
    // skip the division.
    const float part = _seconds > 0 ? Ease::Out(Clamp01(static_cast<float>((now - _since) / _seconds))) : 1;
    Place().Fit(part < 1 ? Box{Mix(_from.Min, to.Min, part), Mix(_from.Max, to.Max, part)} : to);
}

void Toggle::OnCreate() {
    if (!_text.empty() || _icon) {
        Caption& caption = GetObject().GetOrAdd<Caption>();
        caption.SetText(_text);
        caption.SetIcon(_icon);
        if (_tinted.empty() && caption.TextLabel()) _tinted.emplace_back(caption.TextLabel());
        if (_tinted.size() < 2 && caption.IconImage()) _tinted.emplace_back(caption.IconImage());
    }
    // The knob's place at creation counts as off: with a way of 40, a `_part` of 0.5 puts it 20
    // further right.
    if (_knob) _knobX = _knob->Place().Position().X;
    _isReady = true;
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
    // The last toggle that is on refuses to go off unless the group may be empty. A silent change
    // gets through.
    if (!isOn && tells && _group && !_group->MayBeEmpty() && !_group->HasOther(*this)) return;
    // Stored before the others go off: their `HasOther` then finds this toggle on, so they don't
    // refuse.
    _isOn = isOn;
    // Listeners of the others may destroy this toggle; the reference lets the check below notice
    // it.
    const Ref<Toggle> self = this;
    if (isOn && _group) _group->SwitchOthersOff(*this, tells);
    if (!self) return;
    if (_isReady) Show(!IsWorking());
    OnToggled(_isOn);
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
    // Ends a running change first; `_part` keeps the value it had reached, and an animated change
    // starts from there.
    if (_change) _change->Kill();
    const float to = _isOn ? 1 : 0;
    if (isInstant) {
        show(to);
    } else {
        _change = Tweens::Value<float>(_part, to, ChangeSeconds, show);
        _change->SetEase(Ease::Out)->BindTo(*this);
    }
}

/*
 * Turns clicks and drags along a track into a number, and places the fill and the knob by anchors.
 * A finger position becomes a part of the track in `PartAt`, is mixed into the range and ends in
 * `Set`, which limits it, updates the looks and raises `OnChanged`. A drag that is mainly vertical
 * goes to a taker above, if there is one.
 */
#include "engine/Ui/Slider.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/ScrollView.h"

#include <cmath>
#include <fmt/format.h>

REGISTER_COMPONENT(Slider)

void Slider::OnCreate() {
    // Creates all three parts or none: one that is already named is enough to skip this.
    if (_track || _fill || _knob) return;
    const auto make = [](const char* xml, Object& parent) { return &Template::CreateFrom(xml, "Slider", &parent); };
    _track = make(R"(<Plate name="Track" style="Track"/>)", GetObject());
    _fill = make(R"(<Plate name="Fill" style="Fill"/>)", *_track);
    _knob = make(R"(<Plate name="Knob" style="Knob"/>)", *_track);
}

void Slider::OnEnable() {
    Selectable::OnEnable();
    Show();
}

void Slider::OnDisable() {
    Selectable::OnDisable();
    _isDragging = false;
}

void Slider::Set(float value, bool tells) {
    // Taking the smaller and the larger end lets the range run backwards, for example from 10 to
    // 0.
    value = std::clamp(value, std::min(_min, _max), std::max(_min, _max));
    if (_whole) value = std::round(value);
    // Compared after limiting and rounding, so a drag within the same whole number raises no
    // event.
    if (value == _value) return;
    _value = value;
    Show();
    if (tells) OnChanged(_value);
}

void Slider::Show() {
    if (_label) _label->SetText(fmt::format("{:.0f}", _value));
    const float part = Part();
    if (_fill) {
        Placement& fill = _fill->Place();
        fill.SetAnchors({0, fill.AnchorMin().Y}, {part, fill.AnchorMax().Y});
    }
    if (_knob) {
        Placement& knob = _knob->Place();
        knob.SetAnchors({part, knob.AnchorMin().Y}, {part, knob.AnchorMax().Y});
    }
}

// The result may lie below 0 or above 1 when the finger is beside the track; callers clamp it. A
// track without width gives 0.
float Slider::PartAt(Vec2 position) const {
    const Placement& track = _track ? _track->Place() : Place();
    const Box box = track.Local();
    return box.Width() > 0 ? (track.WorldToLocal(position).X - box.Min.X) / box.Width() : 0;
}

void Slider::OnPointerClick(PointerEvent& event) {
    if (!event.IsPrimary || !IsInteractable()) return;
    SetValue(Mix(_min, _max, Clamp01(PartAt(event.Position))));
    OnReleased(_value);
}

void Slider::OnBeginDrag(PointerEvent& event) {
    if (!event.IsPrimary || !IsInteractable()) return;
    const Vec2 way = event.Position - event.Pressed;
    if (std::abs(way.Y) > std::abs(way.X)) {
        if (Object* taker = ScrollView::FindTaker(GetObject(), way)) {
            // `_isDragging` stays false here, so the slider ignores later drag events and raises
            // no `OnReleased`.
            event.HandOver(*taker);
            return;
        }
    }
    // A knob that is grabbed at its edge keeps its distance to the finger; a press elsewhere moves the knob there.
    const bool isOnKnob =
        _knob && _knob->Place().Local().Grown(24).Contains(_knob->Place().WorldToLocal(event.Pressed));
    // With the knob at 0.5 and a press at 0.52 the grip is 0.02, so a finger at 0.72 puts the knob
    // at 0.7.
    _grip = isOnKnob ? PartAt(event.Pressed) - Part() : 0;
    _isDragging = true;
}

void Slider::OnDrag(PointerEvent& event) {
    if (_isDragging && event.IsPrimary) SetValue(Mix(_min, _max, Clamp01(PartAt(event.Position) - _grip)));
}

void Slider::OnEndDrag(PointerEvent& event) {
    // Clears the flag and tests its old value in one step, so a drag that never began here reports
    // no release.
    if (!event.IsPrimary || !std::exchange(_isDragging, false)) return;
    OnReleased(_value);
}

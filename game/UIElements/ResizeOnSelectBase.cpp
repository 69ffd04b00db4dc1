/*
 * Blends the size of a card between two states and reports the phase to listeners. A click only
 * raises `OnClick`; the card changes when someone calls `SetSelected`, which runs or skips the
 * tween and switches the dependent objects.
 */
#include "game/UIElements/ResizeOnSelectBase.h"

#include "engine/Motion/Tween.h"

REGISTER_COMPONENT(ResizeOnSelectBase)

void ResizeOnSelectBase::OnCreate() {
    UpdateSize(_isSelected ? 1 : 0);
    ShowObjects();
}

void ResizeOnSelectBase::OnPointerClick(PointerEvent& event) {
    if (event.IsPrimary) OnClick(*this);
}

void ResizeOnSelectBase::SetSelected(bool isSelected, bool animated) {
    if (std::exchange(_isSelected, isSelected) == isSelected) return;
    Tweens::KillOf(*this, true);
    const float to = isSelected ? 1 : 0;
    if (animated) {
        // Runs from 0 to 1 on selection and from 1 to 0 otherwise, whatever phase a stopped tween
        // had reached. The objects below switch at once, without waiting for the end.
        Tweens::Value<float>(1 - to, to, _morphingTime, [this](float phase) { UpdateSize(phase); })
            ->SetEase(Ease::Curve::Linear)
            ->SetTarget(*this)
            ->BindTo(*this);
    } else {
        UpdateSize(to);
    }
    ShowObjects();
}

void ResizeOnSelectBase::ShowObjects() {
    for (const Ref<Object>& object : _selectedObjects)
        if (object) object->SetActive(_isSelected);
    for (const Ref<Object>& object : _nonSelectedObjects)
        if (object) object->SetActive(!_isSelected);
}

void ResizeOnSelectBase::UpdateSize(float phase) {
    const Vec2 size = Mix(_nonSelectedSize, _selectedSize, phase);
    LayoutElement& element = GetObject().GetOrAdd<LayoutElement>();
    element.SetLeast(size);
    element.SetPreferred(size);
    // Stored before the event, so a listener that reads `MorphPhase` gets the same value. At phase
    // 0.5 the default sizes give 329.5 by 492.
    _morphPhase = phase;
    OnMorphChanged(phase);
}

/*
 * Turns touches and switches into one visible state, and shows that state as a shade on graphics
 * and as a small squeeze of the control. Pointer events, `SetSelected` and `SetInteractable`
 * change flags; `FindState` derives the state from them and `RefreshState` passes a new one on to
 * `ShowState` and then to the subclass hook. Since a group above can change without telling the
 * control, `OnUpdate` derives the state again. Muting runs apart from this and depends on the
 * control's own switch, not on the groups.
 */
#include "engine/Ui/Selectable.h"

#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Caption.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/Plate.h"

REGISTER_COMPONENT(Selectable)

static constexpr double PressSeconds = 0.09;
static constexpr double ReleaseSeconds = 0.18;

/// White like the text beside it.
static bool IsTintedIcon(const Graphic& graphic) {
    const Object* parent = graphic.GetObject().Parent();
    const Caption* caption = parent ? parent->Get<Caption>() : nullptr;
    return caption && caption->IconImage() == &graphic && caption->TintsIcon();
}

bool Selectable::IsInteractable() const {
    return _interactable && CanvasGroup::IsInteractable(GetObject());
}

// The flag is stored even while the control isn't working, because `OnEnable` shows both the
// muting and the state later. Muting needs its own call: if a group above has already disabled the
// control, the state stays Disabled and `RefreshState` does nothing.
void Selectable::SetInteractable(bool interactable) {
    _interactable = interactable;
    if (!IsWorking()) return;
    ShowMuted();
    RefreshState();
}

void Selectable::SetSelected(bool isSelected) {
    _isSelected = isSelected;
    if (IsWorking()) RefreshState();
}

Color Selectable::ColorOf(SelectState state) const {
    switch (state) {
        case SelectState::Normal:
            return _normalColor;
        case SelectState::Highlighted:
            return _highlightedColor;
        case SelectState::Pressed:
            return _pressedColor;
        case SelectState::Selected:
            return _selectedColor;
        case SelectState::Disabled:
            return _disabledColor;
    }
    return Color::White;
}

void Selectable::OnPointerDown(PointerEvent& event) {
    if (!event.IsPrimary) return;
    // A press also counts as being inside, so Pressed shows even if no enter event came before it.
    _isPressed = _isInside = true;
    RefreshState();
}

void Selectable::OnPointerUp(PointerEvent& event) {
    if (!event.IsPrimary) return;
    _isPressed = false;
    RefreshState();
}

void Selectable::OnPointerEnter(PointerEvent&) {
    _isInside = true;
    RefreshState();
}

void Selectable::OnPointerExit(PointerEvent&) {
    // The press itself is kept, so a finger that slides back in shows Pressed again.
    _isInside = false;
    RefreshState();
}

void Selectable::OnEnable() {
    ShowMuted();
    RefreshState(true);
}

void Selectable::OnDisable() {
    _isPressed = _isInside = false;
    // Sets the state without `RefreshState`, so `OnStateChanged` isn't called here. The instant
    // change ends running tweens and puts shade and scale at their final values.
    _state = FindState();
    ShowState(true);
}

void Selectable::OnUpdate() {
    RefreshState();  // a group above may have changed
}

// The order is the priority: Disabled beats Pressed, which beats Selected. A finger that was
// pressed and slid out gives Normal, or Selected if that flag is set, but not Highlighted.
SelectState Selectable::FindState() const {
    if (!IsInteractable()) return SelectState::Disabled;
    if (_isPressed && _isInside) return SelectState::Pressed;
    if (_isSelected) return SelectState::Selected;
    return _isInside && !_isPressed ? SelectState::Highlighted : SelectState::Normal;
}

void Selectable::RefreshState(bool isInstant) {
    const SelectState state = FindState();
    // An instant refresh goes on even if the state is the same, so that `OnEnable` applies the
    // looks from scratch.
    if (state == _state && !isInstant) return;
    _state = state;
    ShowState(isInstant);
    OnStateChanged(state, isInstant);
}

std::vector<Ref<Graphic>> Selectable::Shaded() const {
    if (!_graphics.empty()) return _graphics;
    std::vector<Ref<Graphic>> all;
    for (Graphic* graphic : GetObject().FindAllBelow<Graphic>())
        all.emplace_back(graphic);
    return all;
}

void Selectable::ShowState(bool isInstant) {
    const double seconds = isInstant ? 0 : _fadeSeconds;
    const Color shade = ColorOf(_state);
    // The old fade must end first, or two tweens would write the same shades.
    if (_fade) _fade->Kill();
    const auto graphics = Shaded();
    if (seconds <= 0) {
        for (const Ref<Graphic>& graphic : graphics)
            if (graphic) graphic->SetShade(shade);
    } else {
        // Each fade starts from the shade shown now, so one that is interrupted goes on without a
        // jump. Null graphics get an entry too, which keeps both lists on the same index.
        std::vector<Color> from;
        for (const Ref<Graphic>& graphic : graphics)
            from.push_back(graphic ? graphic->GetShade() : shade);
        _fade = Tweens::Value<float>(0, 1, seconds, [graphics, from, shade](float part) {
            for (std::size_t i = 0; i < graphics.size(); ++i)
                if (graphics[i]) graphics[i]->SetShade(Mix(from[i], shade, part));
        });
        _fade->BindTo(*this);
    }

    const float squeeze = _state == SelectState::Pressed ? _pressedScale : 1;
    if (_press) _press->Kill();
    if (isInstant || _squeeze == squeeze) {
        Squeeze(squeeze);
        return;
    }
    const bool isPress = squeeze < _squeeze;
    _press = Tweens::Value<float>(_squeeze, squeeze, isPress ? PressSeconds : ReleaseSeconds,
                                  [this](float now) { Squeeze(now); });
    _press->SetEase(isPress ? Ease::Out : Ease::Spring)->BindTo(*this);
}

void Selectable::ShowMuted() {
    // With both colours fully transparent, muting is off for this control.
    if (_mutedPlate.A <= 0 && _mutedInk.A <= 0) return;
    for (const Ref<Graphic>& graphic : Shaded()) {
        // Another control within this one sets its own colours.
        if (!graphic || graphic->FindAbove<Selectable>() != this) continue;
        const bool isOwnPlate = &graphic->GetObject() == &GetObject();
        // White plates, and pictures with colours of their own, like gems, don't change.
        const bool isInk =
            graphic->GetClass().Is<Label>() || graphic->GetColor() != Color::White || IsTintedIcon(*graphic);
        if (!_interactable && (isOwnPlate || isInk)) {
            graphic->Mute(isOwnPlate ? _mutedPlate : _mutedInk);
        } else {
            graphic->Unmute();
        }
    }
}

// A squeeze of 1 means at rest, and the scale found then becomes the base for the press. With a
// base of 2 and a target of 0.97 the scale becomes 1.94. The next call expects to find exactly
// that product, or it gives up the effect and leaves the scale as it is.
void Selectable::Squeeze(float to) {
    Placement& place = Place();
    if (_squeeze == 1) {
        _restScale = place.Scale();
    } else if (!(place.Scale() == _restScale * _squeeze)) {
        // Other code has changed the scale, so the press effect ends.
        if (_press) _press->Kill();
        _squeeze = 1;
        return;
    }
    _squeeze = to;
    place.SetScale(_restScale * to);
    // The shadow fades out as the plate sinks: with a pressed scale of 0.97, a squeeze of 0.985
    // gives half its alpha. The clamp catches a spring that overshoots, and a pressed scale of 1
    // or more skips the division.
    if (Plate* plate = Get<Plate>())
        plate->SetShadowAlpha(_pressedScale < 1 ? Clamp01((to - _pressedScale) / (1 - _pressedScale)) : 1);
}

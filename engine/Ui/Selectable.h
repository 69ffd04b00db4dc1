#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Graphic.h"
#include "engine/Ui/Pointer.h"

#include <vector>

enum class SelectState { Normal = 0, Highlighted = 1, Pressed = 2, Selected = 3, Disabled = 4 };
DESCRIBE_ENUM(SelectState, Normal, Highlighted, Pressed, Selected, Disabled)

/// Something that answers a finger: it shows whether it can be used, and that it is being pressed.
class Selectable : public Component, public PressListener, public HoverListener {
    COMPONENT(Selectable, Component, _interactable, _graphics, _normalColor, _highlightedColor, _pressedColor,
              _selectedColor, _disabledColor, _mutedPlate, _mutedInk, _fadeSeconds, _pressedScale)

public:
    /// Its own switch and every group above allow it.
    bool IsInteractable() const;
    bool IsSwitchedOn() const { return _interactable; }
    void SetInteractable(bool interactable);

    SelectState State() const { return _state; }
    bool IsPressed() const { return _isPressed; }
    /// Chosen from outside, like a field that is being written in.
    void SetSelected(bool isSelected);

    Color ColorOf(SelectState state) const;
    /// Words and icons have come that weren't there before.
    void HearOfParts() {
        if (!_interactable) ShowMuted();
    }
    float FadeSeconds() const { return _fadeSeconds; }

    void OnPointerDown(PointerEvent& event) override;
    void OnPointerUp(PointerEvent& event) override;
    void OnPointerEnter(PointerEvent& event) override;
    void OnPointerExit(PointerEvent& event) override;

protected:
    void OnEnable() override;
    void OnUpdate() override;
    void OnDisable() override;

    /// After its own colours have begun to change; `isInstant` when nothing was to be seen before.
    virtual void OnStateChanged(SelectState, bool /*isInstant*/) {}
    void RefreshState(bool isInstant = false);

private:
    SelectState FindState() const;
    std::vector<Ref<Graphic>> Shaded() const;
    void ShowState(bool isInstant);
    void ShowMuted();
    void Squeeze(float to);

    bool _interactable = true;
    /// These take the colour of the state, multiplied with their own; without any, all on this object and below it.
    std::vector<Ref<Graphic>> _graphics;
    Color _normalColor = Color::White;
    Color _highlightedColor = Color::White;
    Color _pressedColor{0.92f, 0.92f, 0.92f, 1};
    Color _selectedColor = Color::White;
    Color _disabledColor = Color::White;
    /// What its plate and its words become when it is switched off itself. A group above that is deaf for a moment,
    /// like a popup that closes, doesn't turn everything grey.
    Color _mutedPlate = Color::Clear;
    Color _mutedInk = Color::Clear;
    float _fadeSeconds = 0.09f;
    float _pressedScale = 0.97f;

    SelectState _state = SelectState::Normal;
    bool _isPressed = false;
    bool _isInside = false;
    bool _isSelected = false;
    TweenRef _fade;
    TweenRef _press;
    float _squeeze = 1;  ///< what the press makes of the scale now
    Vec2 _restScale;
};

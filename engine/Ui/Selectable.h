#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Graphic.h"
#include "engine/Ui/Pointer.h"

#include <vector>

enum class SelectState { Normal = 0, Highlighted = 1, Pressed = 2, Selected = 3, Disabled = 4 };
DESCRIBE_ENUM(SelectState, Normal, Highlighted, Pressed, Selected, Disabled)

/// A control that can be touched: it shows whether it is enabled, and whether it is pressed.
class Selectable : public Component, public PressListener, public HoverListener {
    COMPONENT(Selectable, Component, _interactable, _graphics, _normalColor, _highlightedColor, _pressedColor,
              _selectedColor, _disabledColor, _mutedPlate, _mutedInk, _fadeSeconds, _pressedScale)

public:
    /// Whether its own switch and all groups above allow it.
    bool IsInteractable() const;
    bool IsSwitchedOn() const { return _interactable; }
    void SetInteractable(bool interactable);

    SelectState State() const { return _state; }
    bool IsPressed() const { return _isPressed; }
    /// Set by other code, like a text field that is active.
    void SetSelected(bool isSelected);

    Color ColorOf(SelectState state) const;
    /// Called when texts and icons were added to it.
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

    /// Called after its own colours have begun to change; `isInstant` when it wasn't visible before.
    virtual void OnStateChanged(SelectState, bool /*isInstant*/) {}
    void RefreshState(bool isInstant = false);

private:
    SelectState FindState() const;
    std::vector<Ref<Graphic>> Shaded() const;
    void ShowState(bool isInstant);
    void ShowMuted();
    void Squeeze(float to);

    bool _interactable = true;
    /// The graphics that take the colour of the state, multiplied with their own; if empty, all on this object and
    /// below it.
    std::vector<Ref<Graphic>> _graphics;
    Color _normalColor = Color::White;
    Color _highlightedColor = Color::White;
    Color _pressedColor{0.92f, 0.92f, 0.92f, 1};
    Color _selectedColor = Color::White;
    Color _disabledColor = Color::White;
    /// The colours of its plate and its words while it is disabled itself. They aren't used when a group above is
    /// disabled for a moment, like a popup that closes.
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
    float _squeeze = 1;  ///< the part of the scale that comes from the press
    Vec2 _restScale;
};

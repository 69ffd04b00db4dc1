#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"

/// The switch for the VIP discount on an epic character. It is always on for players who have VIP. For others it slides
/// over and opens the popup that offers VIP.
class DiscountSwitcher : public Component {
    COMPONENT(DiscountSwitcher, Component, _animationDuration, _button, _knob, _knobWay, _glowImage, _text)

public:
    /// Raised after a tap, when the slide has ended.
    Event<bool> OnSwitched;

    void SetActive(bool value, bool withAnimation, std::function<void(bool)> onValueChanged = nullptr);
    void SetActiveImmediate(bool value);
    void ResetSwitcher() { SetActiveImmediate(false); }
    bool IsActive() const { return _isActive; }
    void SetText(std::string_view text) { _text->SetText(text); }

protected:
    void OnCreate() override;

private:
    void Press();
    void Show(float part);

    double _animationDuration = 0.3;
    Ref<Button> _button;
    Ref<Object> _knob;
    float _knobWay = 56;
    Ref<Graphic> _glowImage;  ///< the track in its colour for "on"
    Ref<Label> _text;

    bool _isActive = false;
    Vec2 _knobAtRest;
    TweenRef _slide;
};

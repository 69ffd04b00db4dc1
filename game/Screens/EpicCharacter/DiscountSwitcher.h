#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"

/// The switch beside the price of an epic person. A VIP's is on and stays on; anybody else may slide it over, to be
/// told what it would take.
class DiscountSwitcher : public Component {
    COMPONENT(DiscountSwitcher, Component, _animationDuration, _button, _knob, _knobWay, _glowImage, _text)

public:
    /// After a tap, once it has arrived.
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
    Ref<Graphic> _glowImage;  ///< the track, while it is on
    Ref<Label> _text;

    bool _isActive = false;
    Vec2 _knobAtRest;
    TweenRef _slide;
};

#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/Selectable.h"

/// A control that sets a number by moving a knob along a track. Parts that the template doesn't name are created with
/// the looks "Track", "Fill" and "Knob".
class Slider : public Selectable, public DragListener, public ClickListener {
    COMPONENT(Slider, Selectable, _min, _max, _value, _whole, _track, _fill, _knob, _label)

public:
    Event<float> OnChanged;
    /// The finger was released.
    Event<float> OnReleased;

    float Value() const { return _value; }
    void SetValue(float value) { Set(value, true); }
    void SetValueSilently(float value) { Set(value, false); }
    float Min() const { return _min; }
    float Max() const { return _max; }
    /// The value as a part of the range, 0 to 1.
    float Part() const { return _max == _min ? 0 : (_value - _min) / (_max - _min); }
    bool IsDragging() const { return _isDragging; }

    void OnPointerClick(PointerEvent& event) override;
    void OnBeginDrag(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override;
    void OnEndDrag(PointerEvent& event) override;

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void Set(float value, bool tells);
    void Show();
    float PartAt(Vec2 position) const;

    float _min = 0;
    float _max = 1;
    float _value = 0;
    bool _whole = false;  ///< only whole numbers
    Ref<Object> _track;   ///< the way of the knob; its own object if null
    Ref<Object> _fill;    ///< from the track's start to the knob
    Ref<Object> _knob;
    Ref<Label> _label;  ///< shows the value, rounded

    float _grip = 0;  ///< between the finger and the middle of the knob, as a part of the way
    bool _isDragging = false;
};

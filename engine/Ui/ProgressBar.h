#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Graphic.h"

/// Shows progress: a fill that covers a part of its object. Several fills divide the way into steps. If a template
/// names no fills, they are created with the look "Fill", and for steps each on a plate of the look "Step".
///
///     <ProgressBar style="Steps" steps="6" value="0.5"/>
class ProgressBar : public Component {
    COMPONENT(ProgressBar, Component, _value, _steps, _fills, _fillSeconds, _minWidth)

public:
    Event<float> OnChanged;

    /// 0 to 1.
    float Value() const { return _value; }
    void SetValue(float value);
    /// Fills slowly up to there.
    TweenRef MoveTo(float value, double seconds = -1);

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnSizeChanged() override { Show(); }

private:
    void Show();

    float _value = 0;
    int _steps = 1;
    std::vector<Ref<Object>> _fills;
    double _fillSeconds = 0.5;
    float _minWidth = 0;  ///< of a fill that isn't empty
    TweenRef _move;
};

#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Label.h"

/// Writes a text letter by letter, again and again, while it is enabled.
class TextAnimator : public Component {
    COMPONENT(TextAnimator, Component, _text, _field, _durationPerCharSeconds)

public:
    void StartAnimation();
    void StopAnimation();

protected:
    void OnEnable() override { StartAnimation(); }
    void OnDisable() override { StopAnimation(); }

private:
    std::string _text;
    Ref<Label> _field;
    double _durationPerCharSeconds = 0.3;
    TweenRef _tweener;
};

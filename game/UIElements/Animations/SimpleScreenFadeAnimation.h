#pragma once

#include "engine/Ui/CanvasGroup.h"

/// Fades in a screen in two steps: the background, then the controls.
class SimpleScreenFadeAnimation : public Component {
    COMPONENT(SimpleScreenFadeAnimation, Component, _background, _backgroundFadeTime, _ui, _uiFadeTime)

public:
    Event<> onCompleted;

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    Ref<CanvasGroup> _background;
    double _backgroundFadeTime = 1;
    Ref<CanvasGroup> _ui;
    double _uiFadeTime = 1;
};

#pragma once

#include "engine/Ui/CanvasGroup.h"

/// Shows a screen in two steps: first its ground, then what can be touched on it.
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

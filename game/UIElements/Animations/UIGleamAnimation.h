#pragma once

#include "engine/Ui/Image.h"

/// A light that slides across a picture from time to time.
///
///     <Image style="Gleam" stretch="all"/>
class UIGleamAnimation : public Component {
    COMPONENT(UIGleamAnimation, Component, _animationTime, _delay, _repeatPeriod, _fromUvX, _toUvX)

public:
    void StartGleamAnimation();

protected:
    void OnCreate() override;

private:
    void SetUvX(float x);

    double _animationTime = 1;
    double _delay = 5;
    double _repeatPeriod = 5;
    float _fromUvX = -1;
    float _toUvX = 1;
};

#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Image.h"

#include <optional>

/// A light band that runs over a picture a few times, evenly.
class LightSweep : public Component {
    COMPONENT(LightSweep, Component, _image, _animationShouldLoop, _startShinePositon, _endShinePositon, _shineSpeed,
              _shineRepeats, _delay)

public:
    /// While it is hidden, it begins when it is shown.
    void StartShine(double delay = 0);
    /// A sweep that has begun runs on.
    void StopShine();

protected:
    void OnEnable() override;
    void OnStart() override { StartShine(_delay); }

private:
    Routine Begin(double delay);

    Ref<Image> _image;  ///< on the same object, unless the template names another one
    bool _animationShouldLoop = false;
    float _startShinePositon = -1;  ///< the band is over the picture between 0 and 1
    float _endShinePositon = 1;
    float _shineSpeed = 3;
    int _shineRepeats = 3;
    double _delay = 0;

    RoutineRef _routine;
    std::optional<double> _wishedDelay;
    TweenRef _sweep;
};

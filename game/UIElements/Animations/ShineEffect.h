#pragma once

#include "engine/Ui/Image.h"

#include <optional>

/// A light band that runs over a picture, fast at first, then slower.
///
///     <Image sprite="Art/gems-6" ShineEffect.loop="true"/>
class ShineEffect : public Component {
    COMPONENT(ShineEffect, Component, _image, _shineSpeed, _shineRepeats, _shineWaitTime, _shineMaxValue,
              _shineStartDelay, _loop)

public:
    /// While it is hidden, it begins when it is shown.
    void StartShine(double delay = 0);
    void StopShine();

protected:
    void OnEnable() override;
    void OnStart() override { StartShine(_shineStartDelay); }

private:
    Routine Shine(double delay);
    void ShowPosition();

    Ref<Image> _image;  ///< on the same object, unless the template names another one
    float _shineSpeed = 3;
    int _shineRepeats = 1;
    double _shineWaitTime = 3;
    float _shineMaxValue = 1.1f;
    double _shineStartDelay = 0;
    bool _loop = false;

    float _shinePositon = 0;
    RoutineRef _routine;
    std::optional<double> _wishedDelay;
};

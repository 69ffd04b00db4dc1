#pragma once

#include "engine/Ui/Image.h"

#include <optional>

/// A light band that runs over a picture.
class ShineBase : public Component {
    COMPONENT(ShineBase, Component, _image)

public:
    /// While it is hidden, it begins when it is shown.
    void StartShine(double delay = 0);
    void StopShine();

protected:
    void OnEnable() override;

    virtual Routine Shine(double delay) = 0;
    /// The band is over the picture between 0 and 1.
    void ShowAt(float position);

private:
    Ref<Image> _image;  ///< on the same object, unless the template names another one
    RoutineRef _routine;
    std::optional<double> _wishedDelay;
};

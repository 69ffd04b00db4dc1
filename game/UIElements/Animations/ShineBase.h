#pragma once

#include "engine/Ui/Image.h"

#include <optional>

/// A band of light that crosses a picture.
class ShineBase : public Component {
    COMPONENT(ShineBase, Component, _image)

public:
    /// When the object is disabled, the light starts once it is enabled.
    void StartShine(double delay = 0);
    void StopShine();

protected:
    void OnEnable() override;

    virtual Routine Shine(double delay) = 0;
    /// Places the band; from 0 to 1 it is over the picture.
    void ShowAt(float position);

private:
    Ref<Image> _image;  ///< the one of the same object, unless the template sets another one
    RoutineRef _routine;
    std::optional<double> _wishedDelay;
};

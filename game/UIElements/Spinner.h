#pragma once

#include "engine/Ui/Graphic.h"

/// A picture that turns while something is loading.
///
///     <Spinner style="Spinner" size="96"/>
class Spinner : public Component {
    COMPONENT(Spinner, Component, _duration, _image)

public:
    void Show(bool isImmediate = false);
    /// The object is deactivated after the fade.
    void Hide(bool isImmediate = false);
    void ChangeColor(Color color);
    /// The part that turns: the graphic of the same object, unless the template sets another one.
    Graphic* Image();

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    double _duration = 4;  ///< in seconds, for one turn
    Ref<Graphic> _image;
};

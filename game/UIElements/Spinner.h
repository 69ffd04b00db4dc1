#pragma once

#include "engine/Ui/Graphic.h"

/// Turns while something is being loaded.
///
///     <Spinner style="Spinner" size="96"/>
class Spinner : public Component {
    COMPONENT(Spinner, Component, _duration, _image)

public:
    void Show(bool isImmediate = false);
    /// Its object is switched off once it has faded away.
    void Hide(bool isImmediate = false);
    void ChangeColor(Color color);
    /// What turns: the ring or picture on its own object, unless the template names another one.
    Graphic* Image();

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    double _duration = 4;  ///< of one turn
    Ref<Graphic> _image;
};

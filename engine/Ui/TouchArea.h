#pragma once

#include "engine/Ui/Graphic.h"

/// An invisible area that catches touches.
class TouchArea : public Graphic {
    COMPONENT(TouchArea, Graphic)

public:
    void Draw(Renderer&) override {}
};

#pragma once

#include "engine/Scene/Object.h"

/// Tells others when its object has another size.
class RectTransformDimensionsTracker : public Component {
    COMPONENT(RectTransformDimensionsTracker, Component)

public:
    Event<> OnChange;
    float Width() const { return Place().Size().X; }

protected:
    void OnSizeChanged() override { OnChange(); }
};

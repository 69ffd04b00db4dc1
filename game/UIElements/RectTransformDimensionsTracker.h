#pragma once

#include "engine/Scene/Object.h"

/// Raises an event when the size of its object changes.
class RectTransformDimensionsTracker : public Component {
    COMPONENT(RectTransformDimensionsTracker, Component)

public:
    Event<> OnChange;
    float Width() const { return Place().Size().X; }

protected:
    void OnSizeChanged() override { OnChange(); }
};

#pragma once

#include "engine/Scene/Object.h"

/// One row of a `CurrenciesContainer`.
class CurrenciesContainerRow : public Component {
    COMPONENT(CurrenciesContainerRow, Component, _padding, _maxElements)

public:
    /// It holds more than it can.
    bool IsFull() const;

private:
    float _padding = 0;
    int _maxElements = 0;  ///< 0: as many as fit
};

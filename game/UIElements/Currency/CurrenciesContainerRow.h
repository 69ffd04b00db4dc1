#pragma once

#include "engine/Scene/Object.h"

/// One row of a `CurrenciesContainer`.
class CurrenciesContainerRow : public Component {
    COMPONENT(CurrenciesContainerRow, Component, _padding, _maxElements)

public:
    /// True when the last item no longer fits.
    bool IsFull() const;

private:
    float _padding = 0;
    int _maxElements = 0;  ///< 0: as many as fit
};

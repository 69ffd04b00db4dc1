#pragma once

#include "engine/Core/Event.h"

/// A value within a range. Setting it always raises its event.
class ProgressController {
public:
    virtual ~ProgressController() = default;

    Event<float> OnCurrentValueChanged;

    virtual void Init(float maxValue, float currentValue = 0, float minValue = 0,
                      Event<float>::Listener onValueChanged = nullptr, const Referable* listener = nullptr);
    virtual void SetValue(float currentValue);

    float CurrentValue() const { return _currentValue; }
    /// The value divided by `MaxValue`. Raises the event again.
    float NormalizedCurrentValue();
    float MinValue() const { return _minValue; }
    float MaxValue() const { return _maxValue; }

private:
    float _currentValue = 0;
    float _minValue = 0;
    float _maxValue = 0;
    bool _isTelling = false;
};

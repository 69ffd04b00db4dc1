#pragma once

#include "engine/Core/Event.h"

/// A value between two ends that tells whenever it is set.
class ProgressController {
public:
    virtual ~ProgressController() = default;

    Event<float> OnCurrentValueChanged;

    virtual void Init(float maxValue, float currentValue = 0, float minValue = 0,
                      Event<float>::Listener onValueChanged = nullptr, const Referable* listener = nullptr);
    virtual void SetValue(float currentValue);

    float CurrentValue() const { return _currentValue; }
    /// As a part of the greatest value. Tells the value once more.
    float NormalizedCurrentValue();
    float MinValue() const { return _minValue; }
    float MaxValue() const { return _maxValue; }

private:
    float _currentValue = 0;
    float _minValue = 0;
    float _maxValue = 0;
    bool _isTelling = false;
};

/*
 * Limits each value to the range, stores it and tells the listeners, even if it has not changed.
 */
#include "game/UIElements/ProgressController.h"

#include <algorithm>

void ProgressController::Init(float maxValue, float currentValue, float minValue, Event<float>::Listener onValueChanged,
                              const Referable* listener) {
    // Added before the first `SetValue`, so the new listener also receives the initial value.
    if (onValueChanged) OnCurrentValueChanged.Add(listener, std::move(onValueChanged));
    _maxValue = maxValue;
    _minValue = minValue;
    SetValue(currentValue);
}

void ProgressController::SetValue(float currentValue) {
    const float value = currentValue < _minValue ? _minValue : std::min(currentValue, _maxValue);
    // A listener may call `NormalizedCurrentValue`, which would raise the event again without end.
    if (_isTelling && value == _currentValue) return;
    _currentValue = value;
    const bool wasTelling = std::exchange(_isTelling, true);
    OnCurrentValueChanged(value);
    _isTelling = wasTelling;
}

float ProgressController::NormalizedCurrentValue() {
    SetValue(_currentValue);
    // The minimum plays no part: 5 in a range from 2 to 10 gives 0.5.
    return _maxValue > 0 ? _currentValue / _maxValue : 0;
}

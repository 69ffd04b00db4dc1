#pragma once

/// What the currency counters may do while a screen is open.
enum class CounterInteractivity {
    Interactable = 0,
    BlockScreenChanges = 1,  ///< the counters may not open the store
    BlockCountersPanel = 2,
    BlockAll = 3,
    Inherit = 4  ///< the value of the screen below applies
};

constexpr CounterInteractivity operator|(CounterInteractivity a, CounterInteractivity b) {
    return static_cast<CounterInteractivity>(static_cast<int>(a) | static_cast<int>(b));
}
constexpr bool HasFlag(CounterInteractivity flags, CounterInteractivity flag) {
    return (static_cast<int>(flags) & static_cast<int>(flag)) != 0;
}

#pragma once

/// What a screen forbids the counters above it.
enum class CounterInteractivity {
    Interactable = 0,
    BlockScreenChanges = 1,  ///< they may not open the store
    BlockCountersPanel = 2,
    BlockAll = 3,
    Inherit = 4  ///< the same as the screen below
};

constexpr CounterInteractivity operator|(CounterInteractivity a, CounterInteractivity b) {
    return static_cast<CounterInteractivity>(static_cast<int>(a) | static_cast<int>(b));
}
constexpr bool HasFlag(CounterInteractivity flags, CounterInteractivity flag) {
    return (static_cast<int>(flags) & static_cast<int>(flag)) != 0;
}

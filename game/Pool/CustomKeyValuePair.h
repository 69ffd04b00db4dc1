#pragma once

#include "engine/Core/Record.h"

/// One line of a list in a configuration: what, and how much.
template <class TKey, class TValue>
struct CustomKeyValuePair {
    TKey Key{};
    TValue Value{};
    RECORD(CustomKeyValuePair, Key, Value)
};

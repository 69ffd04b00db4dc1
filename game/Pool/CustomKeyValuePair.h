#pragma once

#include "engine/Core/Record.h"

/// A key with its value in a configuration's list.
template <class TKey, class TValue>
struct CustomKeyValuePair {
    TKey Key{};
    TValue Value{};
    RECORD(CustomKeyValuePair, Key, Value)
};

#pragma once

#include "engine/Scene/Object.h"
#include "game/Extensions/StringExtensions.h"

#include <ranges>
#include <string_view>

/// These functions find components by the name of their object. Lists hold pointers or references. Null means that
/// there is none.

template <std::ranges::input_range List, class Predicate>
auto FindNamed(const List& list, Predicate fits) -> decltype(&**std::ranges::begin(list)) {
    for (const auto& one : list)
        if (fits(*one)) return &*one;
    return nullptr;
}

template <std::ranges::input_range List>
auto GetByName(const List& list, std::string_view name) {
    return FindNamed(list, [=](const Component& one) { return one.GetName() == name; });
}

/// Ignores case.
template <std::ranges::input_range List>
auto GetWithName(const List& list, std::string_view name) {
    return FindNamed(list, [=](const Component& one) { return EqualsIgnoreCase(one.GetName(), name); });
}

template <std::ranges::input_range List>
auto GetWithNameContaining(const List& list, std::string_view part) {
    return FindNamed(list, [=](const Component& one) { return one.GetName().find(part) != std::string::npos; });
}

/// Checks only the object's own switch, not those of its parents.
template <std::ranges::input_range List>
auto GetFirstInactiveOrNull(const List& list) {
    return FindNamed(list, [](const Component& one) { return !one.GetObject().IsActive(); });
}

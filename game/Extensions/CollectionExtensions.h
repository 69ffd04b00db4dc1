#pragma once

#include "engine/Core/Error.h"

#include <algorithm>
#include <functional>
#include <iterator>
#include <memory>
#include <ranges>
#include <type_traits>
#include <vector>

/// A new list of the matching elements, in their order.
template <std::ranges::input_range Range, class Predicate>
auto Where(const Range& source, Predicate predicate) {
    std::vector<std::ranges::range_value_t<Range>> chosen;
    std::ranges::copy_if(source, std::back_inserter(chosen), predicate);
    return chosen;
}

/// A new list of the function's results.
template <std::ranges::input_range Range, class Function>
auto Select(const Range& source, Function select) {
    std::vector<std::decay_t<std::invoke_result_t<Function&, std::ranges::range_reference_t<const Range>>>> made;
    if constexpr (std::ranges::sized_range<const Range>) made.reserve(std::ranges::size(source));
    std::ranges::transform(source, std::back_inserter(made), select);
    return made;
}

/// The same for a function that returns lists, which are joined into one.
template <std::ranges::input_range Range, class Function>
auto SelectMany(const Range& source, Function select) {
    std::decay_t<std::invoke_result_t<Function&, std::ranges::range_reference_t<const Range>>> all;
    for (const auto& element : source) {
        auto&& some = std::invoke(select, element);
        all.insert(all.end(), std::ranges::begin(some), std::ranges::end(some));
    }
    return all;
}

/// A pointer to the first matching element, or null.
template <std::ranges::forward_range Range, class Predicate>
auto TryGetFirst(Range& source, Predicate predicate) {
    const auto found = std::ranges::find_if(source, predicate);
    return found == std::ranges::end(source) ? nullptr : std::addressof(*found);
}

/// A copy of the first matching element; null, zero or an empty record when there is none.
template <std::ranges::forward_range Range, class Predicate>
std::ranges::range_value_t<Range> FirstOrDefault(const Range& source, Predicate predicate) {
    const auto* found = TryGetFirst(source, predicate);
    return found ? *found : std::ranges::range_value_t<Range>{};
}

/// The same, but raises an error when there is no match.
template <std::ranges::forward_range Range, class Predicate>
std::ranges::range_value_t<Range> First(const Range& source, Predicate predicate) {
    if (const auto* found = TryGetFirst(source, predicate)) return *found;
    throw Error("no element fits");
}

/// A pointer to the element, or null for an index outside the list.
template <std::ranges::random_access_range List>
auto TryGetByIndex(List& list, std::ptrdiff_t index) {
    return index < 0 || index >= std::ranges::ssize(list) ? nullptr : std::addressof(std::ranges::begin(list)[index]);
}

/// Returns whether the element was added.
template <class T>
bool AddIfNotPresent(std::vector<T>& list, const std::type_identity_t<T>& element) {
    if (std::ranges::find(list, element) != list.end()) return false;
    list.push_back(element);
    return true;
}

template <class T, std::ranges::input_range Range>
void AddFromRangeIfNotPresent(std::vector<T>& list, const Range& range) {
    for (const auto& element : range)
        AddIfNotPresent(list, element);
}

template <class Map>
typename Map::mapped_type GetOrDefault(const Map& map, const typename Map::key_type& key,
                                       const typename Map::mapped_type& otherwise = {}) {
    const auto found = map.find(key);
    return found == map.end() ? otherwise : found->second;
}

/// Joins two maps. For keys in both, the value of the second map counts.
template <class Map>
Map MergeWith(const Map& origin, const Map& another) {
    Map merged = another;
    merged.insert(origin.begin(), origin.end());
    return merged;
}

/// The entries of the compared map that are new or different. Missing entries aren't reported.
template <class Map>
Map CompareWith(const Map& origin, const Map& compared) {
    Map changed;
    for (const auto& [key, value] : compared) {
        const auto before = origin.find(key);
        if (before == origin.end() || !(before->second == value)) changed.emplace(key, value);
    }
    return changed;
}

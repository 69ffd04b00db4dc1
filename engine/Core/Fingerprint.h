#pragma once

#include "engine/Core/RecordJson.h"

#include <bit>
#include <ranges>

/// Shows whether a record has changed since an earlier look, many times quicker than writing it as JSON and comparing
/// the texts. Two different records have the same fingerprint once in 2^64 cases.
///
/// It looks at the members of a record and the items of a list. A record whose `JsonForm` writes more than its members
/// must specialise `Add` beside that. Types that aren't known here are compared by their JSON text, which is slow.
class Fingerprint {
public:
    template <class T>
    static Fingerprint Of(const T& record) {
        Fingerprint print;
        print.Add(record);
        return print;
    }
    bool operator==(const Fingerprint&) const = default;

    template <class T>
    void Add(const T& value) {
        if constexpr (std::same_as<T, double>) {
            Mix(std::bit_cast<std::uint64_t>(value));
        } else if constexpr (std::same_as<T, float>) {
            Mix(std::bit_cast<std::uint32_t>(value));
        } else if constexpr (std::integral<T> || std::is_enum_v<T>) {
            Mix(static_cast<std::uint64_t>(value));
        } else if constexpr (std::same_as<T, std::string>) {
            Mix(std::hash<std::string>()(value));
        } else if constexpr (std::same_as<T, Date>) {
            Mix(static_cast<std::uint64_t>(value.Ticks));
            Add(value.Kind);
        } else if constexpr (IsRecord<T>) {
            ForEachMember(value, [&](const char*, const auto& member) { Add(member); });
        } else if constexpr (requires { value ? *value : *value; }) {  // an optional value, or a pointer
            Add(static_cast<bool>(value));
            if (value) Add(*value);
        } else if constexpr (std::ranges::sized_range<T> && !std::same_as<T, Json>) {
            Add(std::ranges::size(value));
            for (const std::ranges::range_value_t<T>& item : value)
                Add(item);
        } else {
            Add(WriteJson(value));
        }
    }
    template <class Key, class Value>
    void Add(const std::pair<Key, Value>& entry) {
        Add(entry.first);
        Add(entry.second);
    }

private:
    void Mix(std::uint64_t number) {
        _sum = (_sum ^ number) * 0x9E37'79B9'7F4A'7C15;
        _sum ^= _sum >> 32;
    }

    /// Any number without a pattern. With 1, a missing value looked like `true`.
    std::uint64_t _sum = 0x243F'6A88'85A3'08D3;
};

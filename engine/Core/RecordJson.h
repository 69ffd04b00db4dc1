/*
 * Converts typed values to JSON and back by choosing a `JsonForm` at compile time from the type.
 * Writing goes through `AppendJson`, which uses a form's `Append` or else builds a `Json` tree
 * with `Write` and prints it. Reading parses the text into a tree and walks it with `Read`; lists,
 * maps, pointers and records call the forms of what they hold, down to the leaves, which rely on
 * `JsonHelp`. A form's `Write` and `Append` must therefore agree, and its `Read` must accept what
 * they produce.
 */
#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Error.h"
#include "engine/Core/Json.h"
#include "engine/Core/Record.h"

#include <algorithm>
#include <array>
#include <charconv>
#include <cmath>
#include <limits>
#include <map>
#include <memory>
#include <optional>
#include <set>
#include <string>
#include <unordered_map>
#include <vector>

/// A map that remembers the order in which its keys came.
template <class Key, class Value>
class OrderedMap : public std::vector<std::pair<Key, Value>> {
public:
    // A linear search, so it suits small maps. The pointer holds until the next insertion or
    // removal, since the pairs live in a vector.
    Value* Find(const Key& key) {
        for (auto& [k, v] : *this)
            if (k == key) return &v;
        return nullptr;
    }
    const Value* Find(const Key& key) const { return const_cast<OrderedMap*>(this)->Find(key); }
    bool Contains(const Key& key) const { return Find(key); }
    // A missing key is added at the end with an empty value. As the vector may grow then, a
    // reference from an earlier call must not be used after this one.
    Value& operator[](const Key& key) {
        if (Value* value = Find(key)) return *value;
        return this->emplace_back(key, Value{}).second;
    }
    // Erases in place, so the remaining keys keep their order; tells whether the key was there.
    bool Remove(const Key& key) {
        return std::erase_if(*this, [&](const auto& pair) { return pair.first == key; }) > 0;
    }
};

/// How one kind of value is written as JSON and read back. Records, enumerations, numbers, texts, dates, lists, maps
/// and optional values are known; another type gets a specialisation of its own, with `Write` and `Read`. Where it has
/// `Append` as well, that writes the same straight into a text, which is many times quicker.
///
/// Reading tolerates what old files and other programs do differently: members that are missing keep their value,
/// unknown ones are skipped, names may differ in case, an enumeration may be a number, a number in quotes or a name,
/// and a number that doesn't fit becomes the nearest one that does. Any other mistake raises an error that names the
/// member.
template <class T>
struct JsonForm;

/// Used by the forms below, and compiled once instead of in every file that has a record.
namespace JsonHelp {

// `noreturn` is what lets readers such as `ReadInteger` end with this call instead of a return
// value.
[[noreturn]] void Expected(const char* what, const Json& json);
// Null when no member matches. The pointer leads into the object and holds as long as that isn't
// changed.
const Json* FindMember(const Json& object, const char* name);
std::int64_t ReadInteger(const Json& json);
double ReadNumber(const Json& json);
void ReadBool(const Json& json, bool& value);
void ReadText(const Json& json, std::string& value);
// The double whose shortest text equals that of the float; infinities and NaN pass unchanged.
double Shortest(float number);
Json NewList();
Json NewObject();
void AddItem(Json& list, Json item);
/// The object must not have a member of this name yet.
void AddMember(Json& object, std::string_view name, Json value);
void AppendValue(std::string& text, const Json& value);
void AppendText(std::string& text, std::string_view words);
void AppendName(std::string& text, std::string_view name);
/// Ends a list or an object, each of whose members was followed by a comma.
void Close(std::string& text, char bracket);

}  // namespace JsonHelp

template <class T>
Json ToJson(const T& value) {
    return JsonForm<T>::Write(value);
}
template <class T>
void FromJson(const Json& json, T& value) {
    JsonForm<T>::Read(json, value);
}
// Starts from `T{}`, so record members that the JSON lacks get the defaults of the type, whereas
// the overload above leaves them as the caller had them.
template <class T>
T FromJson(const Json& json) {
    T value{};
    JsonForm<T>::Read(json, value);
    return value;
}
template <class T>
void AppendJson(std::string& text, const T& value) {
    // Decided when compiled. Forms without `Append`, such as those of floating-point numbers and
    // arrays, take the detour through a `Json` tree.
    if constexpr (requires { JsonForm<T>::Append(text, value); }) {
        JsonForm<T>::Append(text, value);
    } else {
        JsonHelp::AppendValue(text, ToJson(value));
    }
}
/// Compact text.
std::string WriteJson(const Json& json);
// For a `Json` argument the plain function above is the better match, so this template serves the
// other types.
template <class T>
std::string WriteJson(const T& value) {
    std::string text;
    AppendJson(text, value);
    return text;
}
template <class T>
void ReadJson(std::string_view text, T& value) {
    FromJson(ParseJson(text), value);
}
template <class T>
T ReadJson(std::string_view text) {
    return FromJson<T>(ParseJson(text));
}

// `bool` is an integral type for the standard library, so it has a form of its own and the next
// one excludes it; otherwise it would be written as 0 or 1.
template <class T>
    requires std::same_as<T, bool>
struct JsonForm<T> {
    static Json Write(bool value) { return value; }
    static void Append(std::string& text, bool value) { text += value ? "true" : "false"; }
    static void Read(const Json& json, bool& value) { JsonHelp::ReadBool(json, value); }
};

template <std::integral T>
    requires(!std::same_as<T, bool>)
struct JsonForm<T> {
    static Json Write(T value) { return value; }
    static void Append(std::string& text, T value) { text += std::to_string(value); }
    static void Read(const Json& json, T& value) {
        using Limits = std::numeric_limits<T>;
        // Read without `ReadInteger`, which stops at the signed 64-bit maximum and would cut large
        // values of an unsigned 64-bit member. A 300 meant for an 8-bit unsigned member becomes
        // 255.
        if (json.is_number_unsigned()) {
            value = static_cast<T>(std::min<std::uint64_t>(json.get<std::uint64_t>(), Limits::max()));
            return;
        }
        const std::int64_t number = JsonHelp::ReadInteger(json);
        // Reached by negative numbers, floats and texts. `in_range` compares across signedness, so
        // -5 for an unsigned member isn't mistaken for a huge number but becomes 0, and the text
        // `300` becomes 127 in a signed byte.
        value = std::in_range<T>(number) ? static_cast<T>(number) : number < 0 ? Limits::min() : Limits::max();
    }
};

template <std::floating_point T>
struct JsonForm<T> {
    static Json Write(T value) {
        // JSON has no such numbers; as texts they are read back.
        if (!std::isfinite(value)) return std::isnan(value) ? "NaN" : value > 0 ? "Infinity" : "-Infinity";
        if constexpr (std::same_as<T, float>) return JsonHelp::Shortest(value);
        return value;
    }
    static void Read(const Json& json, T& value) {
        constexpr double most = std::numeric_limits<T>::max();
        const double number = JsonHelp::ReadNumber(json);
        // Narrowing a double that the target can't hold is undefined, so 1e300 is first cut to the
        // largest float. Infinity and NaN skip the clamp, which would turn infinity into an
        // ordinary number.
        value = static_cast<T>(std::isfinite(number) ? std::clamp(number, -most, most) : number);
    }
};

template <class T>
    requires std::is_enum_v<T>
struct JsonForm<T> {
    static Json Write(T value) { return static_cast<std::int64_t>(value); }
    static void Append(std::string& text, T value) { text += std::to_string(static_cast<std::int64_t>(value)); }
    static void Read(const Json& json, T& value) {
        if constexpr (IsNamedEnum<T>) {
            // A text that isn't a name goes on to `ReadInteger`, which accepts `"2"` and raises
            // the error for an unknown name.
            if (json.is_string() && FindByName(json.get_ref<const std::string&>(), value)) return;
        }
        value = static_cast<T>(JsonHelp::ReadInteger(json));
    }
};

template <>
struct JsonForm<std::string> {
    static Json Write(const std::string& value);
    static void Append(std::string& text, const std::string& value) { JsonHelp::AppendText(text, value); }
    static void Read(const Json& json, std::string& value) { JsonHelp::ReadText(json, value); }
};

// Passes the tree through untouched, so a record can hold a member of free shape.
template <>
struct JsonForm<Json> {
    static Json Write(const Json& value);
    static void Read(const Json& json, Json& value);
};

template <>
struct JsonForm<Date> {
    static Json Write(const Date& value);
    static void Append(std::string& text, const Date& value) { JsonHelp::AppendText(text, value.ToText()); }
    static void Read(const Json& json, Date& value);
};

template <class T>
struct JsonForm<std::optional<T>> {
    static Json Write(const std::optional<T>& value) { return value ? ToJson(*value) : Json(nullptr); }
    static void Append(std::string& text, const std::optional<T>& value) {
        if (value) return AppendJson(text, *value);
        text += "null";
    }
    static void Read(const Json& json, std::optional<T>& value) {
        if (json.is_null()) {
            value.reset();
        } else {
            // Reads into a fresh value and assigns it afterwards: nothing is merged with the old
            // content, and an error leaves that in place.
            value = FromJson<T>(json);
        }
    }
};

// Pointers are written as the content they lead to, or as null. Identity is lost: two shared
// pointers to one object come back as two objects.
template <class Pointer>
struct JsonPointerForm {
    using T = typename Pointer::element_type;
    static Json Write(const Pointer& value) { return value ? ToJson(*value) : Json(nullptr); }
    static void Append(std::string& text, const Pointer& value) {
        if (value) return AppendJson(text, *value);
        text += "null";
    }
    static void Read(const Json& json, Pointer& value) {
        // Makes a new object even when the pointer already had one, so other holders of a shared
        // object don't see the change.
        value = json.is_null() ? nullptr : Pointer(new T(FromJson<T>(json)));
    }
};
template <class T>
struct JsonForm<std::unique_ptr<T>> : JsonPointerForm<std::unique_ptr<T>> {};
template <class T>
struct JsonForm<std::shared_ptr<T>> : JsonPointerForm<std::shared_ptr<T>> {};

template <class List>
struct JsonListForm {
    static Json Write(const List& list) {
        Json json = JsonHelp::NewList();
        for (const auto& item : list)
            JsonHelp::AddItem(json, ToJson<typename List::value_type>(item));
        return json;
    }
    static void Append(std::string& text, const List& list) {
        text += '[';
        for (const auto& item : list) {
            AppendJson<typename List::value_type>(text, item);
            text += ',';
        }
        JsonHelp::Close(text, ']');
    }
    static void Read(const Json& json, List& list) {
        // The list is replaced, not extended, and null stands for an empty one. When an item
        // raises an error, the items before it stay in the list. Inserting at the end suits
        // vectors and sets alike; for a set it is merely a hint, and duplicates fall away.
        list.clear();
        if (json.is_null()) return;
        if (!json.is_array()) JsonHelp::Expected("a list", json);
        for (const Json& item : json)
            list.insert(list.end(), FromJson<typename List::value_type>(item));
    }
};
template <class T>
struct JsonForm<std::vector<T>> : JsonListForm<std::vector<T>> {};
template <class T>
struct JsonForm<std::set<T>> : JsonListForm<std::set<T>> {};

template <class T, std::size_t N>
struct JsonForm<std::array<T, N>> {
    static Json Write(const std::array<T, N>& list) {
        Json json = JsonHelp::NewList();
        for (const T& item : list)
            JsonHelp::AddItem(json, ToJson(item));
        return json;
    }
    static void Read(const Json& json, std::array<T, N>& list) {
        // The length is part of the type, so unlike a list, an array takes neither null nor a
        // shorter or longer one.
        if (!json.is_array() || json.size() != N) JsonHelp::Expected("a list of another length", json);
        // Elements are read in place, so a record among them keeps the members that the JSON
        // lacks.
        for (std::size_t i = 0; i < N; ++i)
            FromJson(json[i], list[i]);
    }
};

/// Keys are texts, numbers or enumerations; the latter are written by name where they have one, and read either way.
template <class Map>
struct JsonMapForm {
    using Key = std::remove_const_t<typename Map::value_type::first_type>;
    using Value = typename Map::value_type::second_type;

    static std::string KeyText(const Key& key) {
        if constexpr (std::convertible_to<Key, std::string>) {
            return key;
        } else if constexpr (IsNamedEnum<Key>) {
            // A value without a name is written as its number, such as `"7"`, which the
            // enumeration's form reads back as a number in quotes.
            const std::string name = NameOf(key);
            return name.empty() ? std::to_string(static_cast<std::int64_t>(key)) : name;
        } else {
            return std::to_string(static_cast<std::int64_t>(key));
        }
    }
    static Json Write(const Map& map) {
        Json json = JsonHelp::NewObject();
        for (const auto& [key, value] : map)
            JsonHelp::AddMember(json, KeyText(key), ToJson<Value>(value));
        return json;
    }
    static void Append(std::string& text, const Map& map) {
        text += '{';
        for (const auto& [key, value] : map) {
            JsonHelp::AppendName(text, KeyText(key));
            AppendJson<Value>(text, value);
            text += ',';
        }
        JsonHelp::Close(text, '}');
    }
    static void Read(const Json& json, Map& map) {
        map.clear();
        if (json.is_null()) return;
        if (!json.is_object()) JsonHelp::Expected("an object", json);
        // The name is wrapped as a JSON text so that the key's own form can read it: `"5"` becomes
        // the integer 5, and an enumeration finds its name.
        for (const auto& [name, value] : json.items())
            map.insert(map.end(), {FromJson<Key>(Json(name)), FromJson<Value>(value)});
    }
};
template <class K, class V>
struct JsonForm<OrderedMap<K, V>> : JsonMapForm<OrderedMap<K, V>> {};
template <class K, class V>
struct JsonForm<std::map<K, V>> : JsonMapForm<std::map<K, V>> {};
template <class K, class V>
struct JsonForm<std::unordered_map<K, V>> : JsonMapForm<std::unordered_map<K, V>> {};

template <IsRecord T>
struct JsonForm<T> {
    static Json Write(const T& record) {
        Json json = JsonHelp::NewObject();
        // The member type is stripped of `const` and reference, because forms exist for plain
        // types.
        ForEachMember(record, [&](const char* name, const auto& member) {
            JsonHelp::AddMember(json, name, ToJson<std::remove_cvref_t<decltype(member)>>(member));
        });
        return json;
    }
    static void Append(std::string& text, const T& record) {
        text += '{';
        ForEachMember(record, [&](const char* name, const auto& member) {
            JsonHelp::AppendName(text, name);
            AppendJson<std::remove_cvref_t<decltype(member)>>(text, member);
            text += ',';
        });
        JsonHelp::Close(text, '}');
    }
    static void Read(const Json& json, T& record) {
        if (!json.is_object()) JsonHelp::Expected("an object", json);
        ForEachMember(record, [&](const char* name, auto& member) {
            const Json* value = JsonHelp::FindMember(json, name);
            // Leaves just this call of the lambda; the next member is still read. A present member
            // is read in place, so nested records keep their missing members too.
            if (!value) return;
            try {
                FromJson(*value, member);
            } catch (const Error&) {
                // Every level adds its member name around the inner error, so a bad `age` inside
                // `hero` gives `hero`, then `age`, then what was expected. Members read before the
                // failure keep their new values.
                std::throw_with_nested(Error(name));
            }
        });
    }
};

#pragma once

#include <boost/describe.hpp>
#include <boost/mp11/algorithm.hpp>
#include <string_view>

/// A record names its members once; saves, settings and messages are read and written through this description.
///
///     struct PlayerData {
///         std::string Name;
///         int Gems = 0;
///         RECORD(PlayerData, Name, Gems)
///     };
#define RECORD(Class, ...) BOOST_DESCRIBE_CLASS(Class, (), (__VA_ARGS__), (), ())

/// The same for a record that adds members to another one.
#define RECORD_OF(Class, Base, ...) BOOST_DESCRIBE_CLASS(Class, (Base), (__VA_ARGS__), (), ())

/// Gives the members of an enumeration their names. Outside of classes; inside one, use `DESCRIBE_NESTED_ENUM`.
#define DESCRIBE_ENUM(Enum, ...) BOOST_DESCRIBE_ENUM(Enum, __VA_ARGS__)
#define DESCRIBE_NESTED_ENUM(Enum, ...) BOOST_DESCRIBE_NESTED_ENUM(Enum, __VA_ARGS__)

template <class T>
concept IsRecord = boost::describe::has_describe_members<T>::value;

template <class T>
concept IsNamedEnum = boost::describe::has_describe_enumerators<T>::value;

/// Calls `visit(name, member)` for each member, those of the bases first.
template <class T, class Visit>
void ForEachMember(T& record, Visit&& visit) {
    using Bare = std::remove_const_t<T>;
    using Members =
        boost::describe::describe_members<Bare, boost::describe::mod_any_access | boost::describe::mod_inherited>;
    boost::mp11::mp_for_each<Members>([&](auto member) { visit(member.name, record.*member.pointer); });
}

/// The name of an enumeration's value, or "" when it has none.
template <IsNamedEnum E>
const char* NameOf(E value) {
    const char* name = "";
    boost::mp11::mp_for_each<boost::describe::describe_enumerators<E>>([&](auto one) {
        if (one.value == value && !*name) name = one.name;
    });
    return name;
}

template <IsNamedEnum E>
bool FindByName(std::string_view name, E& value) {
    bool isFound = false;
    boost::mp11::mp_for_each<boost::describe::describe_enumerators<E>>([&](auto one) {
        if (isFound || name != one.name) return;
        value = one.value;
        isFound = true;
    });
    return isFound;
}

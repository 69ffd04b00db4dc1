#pragma once

#include "engine/Core/Geometry.h"
#include "engine/Core/Record.h"
#include "engine/Core/Ref.h"

#include <charconv>
#include <functional>
#include <string>
#include <string_view>
#include <vector>

class ClassInfo;

/// Gives the reader of a field access to the other objects of the template.
class FieldContext {
public:
    virtual ~FieldContext() = default;
    /// Calls `set` with the object or component of this class that the template calls by `name`, once all exist.
    virtual void ResolveLater(std::string_view name, const ClassInfo& wanted, std::function<void(Referable*)> set) = 0;
};

/// How a field is read from the text of a template. Throws an error that says what was expected.
template <class T>
struct FieldForm;

/// The description of a class, found by its name: templates create components through it, saves and screens use the
/// name as their key.
class ClassInfo {
public:
    struct Field {
        std::string_view Name;
        std::function<void(Referable& object, std::string_view text, FieldContext& context)> Set;
        bool (*IsUnset)(const Referable& object);  ///< whether a reference is null
    };

    std::string_view Name;
    const ClassInfo* Base = nullptr;
    Referable* (*Create)() = nullptr;  ///< null for a class that is only a base
    bool HasUpdate = false;
    bool HasLateUpdate = false;

    bool Is(const ClassInfo& other) const;
    template <class T>
    bool Is() const {
        return Is(T::Info());
    }
    /// A field of this class or of its bases, or null. A leading underscore may be left out.
    const Field* FindField(std::string_view name) const;
    /// The names of all references of an object that are null.
    std::string UnsetReferences(const Referable& object) const;

    static const ClassInfo* Find(std::string_view name);
    static void Register(const ClassInfo& info);

    template <class T>
    static ClassInfo Of(std::string_view name, const ClassInfo* base);

private:
    std::vector<Field> _fields;
};

/// Names a class, its base and the fields that templates may set. Stands first in the class.
#define COMPONENT(Class, BaseClass, ...)        \
public:                                         \
    using Super = BaseClass;                    \
    static const ClassInfo& Info();             \
    const ClassInfo& GetClass() const override; \
                                                \
private:                                        \
    BOOST_DESCRIBE_CLASS(Class, (), (), (), (__VA_ARGS__))

/// Makes a component known by its name. Stands once, in the class's own .cpp, so that only this file compiles the
/// readers of its fields; without it the program doesn't link.
#define REGISTER_COMPONENT(Class)                                          \
    const ClassInfo& Class::Info() {                                       \
        static const ClassInfo info = [] {                                 \
            ClassInfo made = ClassInfo::Of<Class>(#Class, &Super::Info()); \
            made.HasUpdate = !IsUntouched(&Class::OnUpdate);               \
            made.HasLateUpdate = !IsUntouched(&Class::OnLateUpdate);       \
            return made;                                                   \
        }();                                                               \
        return info;                                                       \
    }                                                                      \
    const ClassInfo& Class::GetClass() const {                             \
        return Info();                                                     \
    }                                                                      \
    [[maybe_unused]] static const bool is##Class##Registered = (ClassInfo::Register(Class::Info()), true);

// ---------------------------------------------------------------------------------------------------------------------

template <class T>
inline constexpr bool IsReference = false;
template <class T>
inline constexpr bool IsReference<Ref<T>> = true;

template <class T>
ClassInfo ClassInfo::Of(std::string_view name, const ClassInfo* base) {
    ClassInfo info;
    info.Name = name;
    info.Base = base;
    if constexpr (!std::is_abstract_v<T> && std::is_default_constructible_v<T>)
        info.Create = [] { return static_cast<Referable*>(new T); };
    if constexpr (IsRecord<T>) {
        boost::mp11::mp_for_each<boost::describe::describe_members<T, boost::describe::mod_any_access>>(
            [&](auto member) {
                using Value = std::remove_reference_t<decltype(std::declval<T&>().*member.pointer)>;
                const auto set = [pointer = member.pointer](Referable& object, std::string_view text,
                                                            FieldContext& context) {
                    FieldForm<Value>::Read(text, static_cast<T&>(object).*pointer, context);
                };
                const auto isUnset = [](const Referable& object) {
                    if constexpr (IsReference<Value>)
                        return !(static_cast<const T&>(object).*decltype(member)::pointer);
                    return false;
                };
                info._fields.push_back({member.name, set, isUnset});
            });
    }
    return info;
}

namespace FieldHelp {

[[noreturn]] void Expected(const char* what, std::string_view text);
double ReadNumber(std::string_view text);
/// Splits at blanks and commas.
std::vector<std::string_view> Words(std::string_view text);
/// Named colours come from the style.
Color ReadColor(std::string_view text);
/// Set by the style: gives a named colour, or false.
extern bool (*FindColor)(std::string_view name, Color& color);
/// Set by the style: gives a named number, or false.
extern bool (*FindNumber)(std::string_view name, double& number);

}  // namespace FieldHelp

template <>
struct FieldForm<bool> {
    static void Read(std::string_view text, bool& value, FieldContext&) {
        if (text != "true" && text != "false") FieldHelp::Expected("true or false", text);
        value = text == "true";
    }
};

template <class T>
    requires std::integral<T> || std::floating_point<T>
struct FieldForm<T> {
    static void Read(std::string_view text, T& value, FieldContext&) {
        value = static_cast<T>(FieldHelp::ReadNumber(text));
    }
};

template <IsNamedEnum T>
struct FieldForm<T> {
    static void Read(std::string_view text, T& value, FieldContext&) {
        if (!FindByName(text, value)) FieldHelp::Expected("one of the names of this setting", text);
    }
};

template <>
struct FieldForm<std::string> {
    static void Read(std::string_view text, std::string& value, FieldContext&) { value = text; }
};

template <>
struct FieldForm<Vec2> {
    static void Read(std::string_view text, Vec2& value, FieldContext&);
};
template <>
struct FieldForm<Vec4> {
    static void Read(std::string_view text, Vec4& value, FieldContext&);
};
template <>
struct FieldForm<Color> {
    static void Read(std::string_view text, Color& value, FieldContext&) { value = FieldHelp::ReadColor(text); }
};

/// "#Name" of an element of the same template.
template <class T>
struct FieldForm<Ref<T>> {
    static void Read(std::string_view text, Ref<T>& value, FieldContext& context) {
        if (!text.starts_with('#')) FieldHelp::Expected("#Name of an element", text);
        context.ResolveLater(text.substr(1), T::Info(), [&value](Referable* found) { value = static_cast<T*>(found); });
    }
};

template <class T>
struct FieldForm<std::vector<T>> {
    static void Read(std::string_view text, std::vector<T>& value, FieldContext& context) {
        const auto words = FieldHelp::Words(text);
        value.clear();
        value.resize(words.size());
        for (std::size_t i = 0; i < words.size(); ++i)
            FieldForm<T>::Read(words[i], value[i], context);
    }
};

#pragma once

#include "engine/Core/Error.h"

#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <variant>
#include <vector>

/// The phone's side: classes, methods and fields that are found by name.
///
///     const Java::Object device = Java::CallStatic<Java::Object>("com.brakvold.kvod.KVODDevice", "getInstance");
///     Java::Call(device, "openApplicationDetailsSettings", activity);
///
/// An unknown name, or a value of another type, throws. Keys and tokens are passed here, so an error names the method
/// and never a value, and nothing is logged.
namespace Java {

struct Instance;
/// Null for "nothing".
using Object = std::shared_ptr<Instance>;
using Value = std::variant<std::monostate, bool, std::int32_t, std::int64_t, double, std::string, Object>;
using Args = std::vector<Value>;

/// Thrown by the conversions below; `Call` adds the names.
struct WrongType {};

/// "Nothing" is read as an empty object or an empty `optional`.
template <class T>
T As(const Value& value) {
    if constexpr (std::same_as<T, Value>) {
        return value;
    } else if constexpr (std::same_as<T, std::optional<std::string>>) {
        return std::holds_alternative<std::monostate>(value) ? T() : As<std::string>(value);
    } else {
        if (const T* typed = std::get_if<T>(&value)) return *typed;
        if (std::same_as<T, Object> && std::holds_alternative<std::monostate>(value)) return T();
        throw WrongType();
    }
}

/// Made from any function with such parameters.
class Method {
public:
    template <class Function>
        requires std::is_class_v<Function> && (!std::same_as<Function, Method>)
    Method(Function function) : _call(Wrap(std::move(function), &Function::operator())) {}
    template <class Result, class... Parameters>
    Method(Result (*function)(Parameters...))
        : Method([function](Parameters... values) { return function(values...); }) {}
    Value operator()(const Args& args) const { return _call(args); }

private:
    using Wrapped = std::function<Value(const Args&)>;

    template <class Function, class Result, class... Parameters>
    static Wrapped Wrap(Function function, Result (Function::*)(Parameters...) const) {
        return [function = std::move(function)](const Args& args) {
            if (args.size() != sizeof...(Parameters)) throw WrongType();
            return Unpack<Result, std::remove_cvref_t<Parameters>...>(function, args,
                                                                      std::index_sequence_for<Parameters...>());
        };
    }
    /// Accepts any arguments.
    template <class Function>
    static Wrapped Wrap(Function function, void (Function::*)(const Args&) const) {
        return [function = std::move(function)](const Args& args) {
            function(args);
            return Value();
        };
    }
    template <class Result, class... Parameters, class Function, std::size_t... Index>
    static Value Unpack(const Function& function, [[maybe_unused]] const Args& args, std::index_sequence<Index...>) {
        if constexpr (std::is_void_v<Result>) {
            function(As<Parameters>(args[Index])...);
            return {};
        } else {
            return function(As<Parameters>(args[Index])...);
        }
    }

    Wrapped _call;
};
using MethodTable = std::map<std::string, Method, std::less<>>;

struct Instance {
    std::string ClassName;
    MethodTable Methods;

    explicit Instance(std::string className, MethodTable methods = {})
        : ClassName(std::move(className)), Methods(std::move(methods)) {}
    virtual ~Instance() = default;
};

/// An object of the game that implements one of the phone's interfaces.
inline Object MakeProxy(std::string interfaceName, MethodTable methods) {
    return std::make_shared<Instance>(std::move(interfaceName), std::move(methods));
}

/// The members that are found by the name of a class: its static methods and fields, and `Constructor` as the method
/// "new".
struct Class {
    static constexpr const char* Constructor = "new";

    MethodTable Methods;
    std::map<std::string, Value, std::less<>> Fields = {};
};

/// Replaces an existing class of the same name.
void Define(const std::string& className, Class definition);

/// For tests: receives each call, as "KVODDevice.getInstance", before it is made.
inline std::function<void(const std::string& name, const Args& args)> OnCall;

Value CallWith(const Object& object, std::string_view method, const Args& args);
Value CallStaticWith(std::string_view className, std::string_view method, const Args& args);
Value GetStatic(std::string_view className, std::string_view field);
[[noreturn]] void ThrowUnexpected(std::string_view method);

template <class Result>
Result Expect(const Value& result, std::string_view method) {
    try {
        if constexpr (!std::is_void_v<Result>) return As<Result>(result);
    } catch (const WrongType&) {
        ThrowUnexpected(method);
    }
}

template <class Result = void, class... Values>
Result Call(const Object& object, std::string_view method, const Values&... values) {
    return Expect<Result>(CallWith(object, method, {Value(values)...}), method);
}
template <class Result = void, class... Values>
Result CallStatic(std::string_view className, std::string_view method, const Values&... values) {
    return Expect<Result>(CallStaticWith(className, method, {Value(values)...}), method);
}
template <class... Values>
Object New(std::string_view className, const Values&... values) {
    return CallStatic<Object>(className, Class::Constructor, values...);
}

/// The phone's side calls the game's, on a thread of its own like a phone, but the caller waits for it. So the called
/// function has to get to the main thread by itself, and yet the two threads never overlap. An exception is logged
/// without its text.
void CallBack(const Object& proxy, const std::string& method, const Args& args = {});

}  // namespace Java

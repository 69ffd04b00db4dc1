#pragma once

#include "engine/Core/Json.h"
#include "services/Java/Java.h"
#include "services/Java/Packages.h"

namespace Native {

using Text = std::optional<std::string>;
using Values = std::map<std::string, Java::Value, std::less<>>;

/// A record with setters, each of which stores its value. The value must have the type of the first one.
struct Form : Java::Instance {
    Form(std::string className, Values first);
    template <class T>
    T Get(std::string_view setter) const {
        return Java::As<T>(Told.find(setter)->second);
    }

    Values Told;
};

struct List : Java::Instance {
    explicit List(std::vector<Java::Value> items = {});
    std::vector<Java::Value> Items;
};

struct Map : Java::Instance {
    explicit Map(Json entries = Json::object());
    Json Entries;
};

/// A record that can only be read: each method returns its value.
Java::Object MakeFacts(const std::string& className, const Values& facts);
/// A class with a single object, which `getInstance` returns.
void DefineSingle(const std::string& className, Java::MethodTable methods);

/// Gets the phone's own record back from an object that the game passes.
template <class Record>
const Record& Open(const Java::Object& object) {
    if (const auto* record = dynamic_cast<const Record*>(object.get())) return *record;
    throw Java::WrongType();
}

}  // namespace Native

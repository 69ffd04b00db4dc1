/*
 * Builds Java objects whose methods are C++ lambdas over the record's own data. A caller uses such
 * an object by method name, while native code casts it back with Open and reads the members
 * directly. DefineCommon and DefineSingle register the classes from which callers get these
 * objects.
 */
#include "services/Native/NativeRecords.h"

#include "services/DictionaryExtension.h"
#include "services/Native/Native.h"

// Each setter keeps a reference into Told. Map nodes don't move, so it stays valid until its entry
// is erased; a copied Form would still write into the original.
Native::Form::Form(std::string className, Values first) : Instance(std::move(className)), Told(std::move(first)) {
    for (auto& entry : Told) {
        Methods.emplace(entry.first, [&told = entry.second](const Java::Value& value) {
            // The first value fixes the type: a setter that starts with a string rejects an int32.
            if (value.index() != told.index()) throw Java::WrongType();
            told = value;
        });
    }
}

Native::List::List(std::vector<Java::Value> items) : Instance("java.util.ArrayList"), Items(std::move(items)) {
    // These lambdas hold `this`, so they work on the object they were made in. An index of -1
    // becomes a huge size_t, and at() throws std::out_of_range.
    Methods = {{"add", [this](const Java::Value& item) { Items.push_back(item); }},
               {"size", [this] { return static_cast<std::int32_t>(Items.size()); }},
               {"get", [this](std::int32_t index) { return Items.at(static_cast<std::size_t>(index)); }}};
}

Native::Map::Map(Json entries) : Instance(KVODClass("KVODMap")), Entries(std::move(entries)) {
    Methods = {{"addObject", [this](const std::string& key, const std::string& value) { Entries[key] = value; }}};
}

Java::Object Native::MakeFacts(const std::string& className, const Values& facts) {
    const auto object = std::make_shared<Java::Instance>(className);
    // The value is copied into the lambda because the object can outlive `facts`.
    for (const auto& [name, value] : facts)
        object->Methods.emplace(name, [value] { return value; });
    return object;
}

void Native::DefineSingle(const std::string& className, Java::MethodTable methods) {
    // The lambda below shares ownership, so the object lives as long as its class is defined.
    const auto object = std::make_shared<Java::Instance>(className, std::move(methods));
    Java::Define(className, {{{"getInstance", [object] { return object; }}}});
}

void Native::DefineCommon() {
    Java::Define(PlayerClass, {{}, {{"currentActivity", std::make_shared<Java::Instance>("android.app.Activity")}}});
    Java::Define("java.util.ArrayList", {{{Java::Class::Constructor, [] { return std::make_shared<List>(); }}}});
    Java::Define(KVODClass("KVODMap"), {{{Java::Class::Constructor, [] { return std::make_shared<Map>(); }}}});
    Java::Define(KVODClass("KVODJson"),
                 {{{"mapWithString", [](const std::string& json) { return std::make_shared<Map>(ParseJson(json)); }}}});
}

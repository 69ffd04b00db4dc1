#pragma once

#include "engine/Core/Json.h"
#include "engine/Story/StoryScript.h"

#include <boost/json/value.hpp>
#include <optional>
#include <vector>

/// Fills a script from its JSON. A story is large and its JSON is needed only once, so it is read with a parser whose
/// values cost a fifth of `Json`.
class StoryReader {
public:
    explicit StoryReader(StoryScript& script) : _script(script) {}

    /// Throws a `StoryError`, which says that `what` isn't JSON.
    static boost::json::value Parse(std::string_view text, std::string_view what, boost::json::storage_ptr memory = {});
    void Read(std::string_view story);

    /// Values have the same format in a story and in a saved state. Nothing when it isn't a value.
    static std::optional<StoryValue> ReadValue(const boost::json::value& json, const StoryScript& script);
    static Json WriteValue(const StoryValue& value, const StoryScript& script);

private:
    void ReadLists(const boost::json::object& definitions);
    StoryContainer& ReadContainer(const boost::json::array& json, const StoryContainer* parent, int index,
                                  std::string_view name);
    void ReadEnd(const boost::json::object& end, StoryContainer& container);
    StoryElement ReadElement(const boost::json::value& json, StoryContainer& container, int index);
    StoryElement ReadWord(std::string_view word, StoryContainer& container);
    StoryElement ReadObject(const boost::json::object& json);
    void ResolveLinks();
    int NameNumber(std::string_view name);

    StoryScript& _script;
    int _depth = 0;
};

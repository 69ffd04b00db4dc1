#pragma once

#include "engine/Core/Json.h"
#include "engine/Story/StoryScript.h"

#include <optional>
#include <vector>

/// Fills a script from its JSON.
class StoryReader {
public:
    explicit StoryReader(StoryScript& script) : _script(script) {}

    /// Raises a story's error, which says that `what` is no JSON.
    static Json Parse(std::string_view text, std::string_view what);
    void Read(const Json& story);

    /// Values look the same in a story and in a saved state. Nothing when it isn't a value.
    static std::optional<StoryValue> ReadValue(const Json& json, const StoryScript& script);
    static Json WriteValue(const StoryValue& value, const StoryScript& script);

private:
    void ReadLists(const Json& definitions);
    StoryContainer& ReadContainer(const Json& json, const StoryContainer* parent, int index, const std::string& name);
    void ReadEnd(const Json& end, StoryContainer& container);
    StoryElement ReadElement(const Json& json, StoryContainer& container, int index);
    StoryElement ReadWord(const std::string& word, StoryContainer& container);
    StoryElement ReadObject(const Json& json);
    void ResolveLinks();
    int NameNumber(const std::string& name);

    StoryScript& _script;
    int _depth = 0;
};

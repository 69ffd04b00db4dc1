#pragma once

#include "engine/Core/Error.h"

#include <cstdint>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

struct StoryContainer;
struct StoryListDefinition;

/// Why a story can't be read or run. The text says what is wrong, and where.
class StoryError : public Error {
public:
    using Error::Error;
};

/// A place in a story: an element of a container, or the container as a whole when the index is -1.
struct StoryPosition {
    const StoryContainer* In = nullptr;
    int Index = -1;

    explicit operator bool() const { return In != nullptr; }
    bool operator==(const StoryPosition&) const = default;
};

struct StoryListItem {
    std::string Name;
    int Value = 0;
    const StoryListDefinition* Of = nullptr;
};

/// The items that an author declared together, by rising value.
struct StoryListDefinition {
    std::string Name;
    std::vector<StoryListItem> Items;
};

/// Some of the items that the author declared. An empty list still knows from which definitions it came.
struct StoryList {
    std::vector<const StoryListItem*> Items;
    std::vector<const StoryListDefinition*> Origins;

    /// Sorts the items, removes duplicates, and takes the origins from the items where there are any.
    void Tidy();
    bool Contains(const StoryListItem* item) const;
    bool operator==(const StoryList& other) const { return Items == other.Items; }
};

/// A variable that was passed to a function by reference.
struct StoryReference {
    int Name = -1;
    int Depth = -1;  // 0 is a global variable, n one of the n-th call; -1 is not known yet

    bool operator==(const StoryReference&) const = default;
};

/// The types of a variable; `std::monostate` is the result of a function that returns nothing.
using StoryValue =
    std::variant<std::monostate, bool, int, float, std::string, StoryList, StoryPosition, StoryReference>;

std::string ToText(const StoryValue& value);
bool IsTrue(const StoryValue& value);
int ToInt(const StoryValue& value);

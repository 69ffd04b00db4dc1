#pragma once

#include "engine/Story/StoryOperator.h"
#include "engine/Story/StoryValue.h"

#include <deque>
#include <map>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

/// The elements of a compiled story.
namespace StoryElements {

struct Text {
    std::string Words;
};
struct LineEnd {};
struct Glue {};
struct Tag {
    std::string Words;
};
struct Constant {
    StoryValue Value;
};

/// An element that names a place. The target stays empty when the path leads nowhere.
struct Link {
    std::string Path;
    StoryPosition Target;
};
struct Address : Link {};
struct VisitsOf : Link {};

enum class Call { None, Function, Tunnel };
struct Divert : Link {
    Call How = Call::None;
    bool HasCondition = false;
    int Variable = -1;  // holds the target when it isn't fixed
    int Arguments = 0;  // of a function outside the story
};

/// Its texts and then its condition were calculated before it.
struct ChoicePoint : Link {
    bool HasCondition = false;
    bool HasStartText = false;
    bool HasChoiceText = false;
    bool IsFallback = false;
    bool OnlyOnce = false;
};

struct Variable {
    int Name;
};
struct Assignment {
    int Name;
    bool IsGlobal;
    bool IsNew;
};

enum class Command {
    StartCalculating,
    StopCalculating,
    Print,
    Drop,
    Duplicate,
    StartString,
    EndString,
    Nothing,
    CountChoices,
    CountTurns,
    TurnsSince,
    VisitsOfTarget,
    Random,
    SeedRandom,
    VisitsBefore,
    Shuffle,
    StartThread,
    Done,
    End,
    ItemFromNumber,
    ItemsInRange,
    RandomItem,
    StartTag,
    EndTag,
    ReturnFromTunnel,
    ReturnFromFunction,
};

/// An element that this interpreter doesn't know.
struct Unknown {
    std::string Json;
};

}  // namespace StoryElements

using StoryElement =
    std::variant<StoryElements::Text, StoryElements::LineEnd, StoryElements::Glue, StoryElements::Tag,
                 StoryElements::Constant, StoryElements::Address, StoryElements::VisitsOf, StoryElements::Divert,
                 StoryElements::ChoicePoint, StoryElements::Variable, StoryElements::Assignment, StoryElements::Command,
                 StoryOperator, const StoryContainer*, StoryElements::Unknown>;

struct StoryContainer {
    std::string Name;
    const StoryContainer* Parent = nullptr;
    int Index = -1;  // among the elements of the parent; -1 when it is only reached by its name
    std::vector<StoryElement> Elements;
    std::map<std::string, const StoryContainer*, std::less<>> Named;

    int VisitSlot = -1;  // where visits are counted, or -1
    int TurnSlot = -1;   // where the turn of the last visit is kept, or -1
    bool CountsOnlyAtStart = false;
};

/// The path of a place from the top of its story, such as "S1.0.c-1.5".
std::string PathOf(StoryPosition position);

/// A compiled story as it was written; it doesn't change while it is played.
class StoryScript {
public:
    /// Throws a `StoryError` when the text isn't a story.
    explicit StoryScript(std::string_view json);
    StoryScript(const StoryScript&) = delete;
    StoryScript& operator=(const StoryScript&) = delete;

    const StoryContainer& Root() const { return _containers.front(); }
    /// Empty when the path leads nowhere. One that begins with a dot starts at `from`.
    StoryPosition Find(std::string_view path, StoryPosition from = {}) const;
    /// Every choice in the order of the story.
    const std::vector<StoryPosition>& Choices() const { return _choices; }

    int VisitSlots() const { return _visitSlots; }
    int TurnSlots() const { return _turnSlots; }
    /// Differs between any two stories.
    std::uint64_t Fingerprint() const { return _fingerprint; }

    /// Variables are known by numbers from 0 on; -1 when the story never uses the name.
    int FindName(std::string_view name) const;
    const std::string& NameOf(int name) const { return _names[name]; }
    int NameCount() const { return static_cast<int>(_names.size()); }

    const StoryListDefinition* FindList(std::string_view name) const;
    /// By its name, or by the names of list and item with a dot between them.
    const StoryListItem* FindItem(std::string_view name) const;

private:
    friend class StoryReader;

    std::deque<StoryContainer> _containers;  // the root first
    std::vector<StoryPosition> _choices;
    std::vector<std::string> _names;
    std::map<std::string, int, std::less<>> _numbers;
    std::map<std::string, StoryListDefinition, std::less<>> _lists;
    std::map<std::string, const StoryListItem*, std::less<>> _items;
    int _visitSlots = 0;
    int _turnSlots = 0;
    std::uint64_t _fingerprint = 0;
};

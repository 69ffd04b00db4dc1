#pragma once

#include "engine/Story/StoryScript.h"

#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

/// A list of values that can be reset to its state when `Remember` was called.
template <class T>
class RememberingRow {
public:
    const T& operator[](int index) const { return _items[index]; }
    int Size() const { return static_cast<int>(_items.size()); }
    void Reset(std::vector<T> items) {
        _items = std::move(items);
        Forget();
    }
    void Set(int index, T value) {
        if (_remembers) _old.emplace_back(index, std::move(_items[index]));
        _items[index] = std::move(value);
    }

    void Remember() { _remembers = true; }
    void Forget() {
        _remembers = false;
        _old.clear();
    }
    void Restore() {
        for (auto old = _old.rbegin(); old != _old.rend(); ++old)
            _items[old->first] = std::move(old->second);
        Forget();
    }

private:
    std::vector<T> _items;
    std::vector<std::pair<int, T>> _old;
    bool _remembers = false;
};

/// One call: its position, and its own variables.
struct StoryFrame {
    StoryElements::Call How = StoryElements::Call::None;
    StoryPosition At;  // the next element; for a frame that waits for another one, the call
    bool IsCalculating = false;
    std::vector<std::pair<int, StoryValue>> Variables;

    // Of a function: where its text starts in the line, and how much was written before it; -1 is an earlier line.
    size_t TextStart = 0;
    int WrittenBefore = -1;
};
using StoryThread = std::vector<StoryFrame>;

/// A choice that the story has reached, with the calls that were open there.
struct StoryOffer {
    StoryPosition Source;
    std::string Text;
    std::vector<std::string> Tags;
    StoryThread Thread;

    const StoryElements::ChoicePoint& Point() const {
        return std::get<StoryElements::ChoicePoint>(Source.In->Elements[Source.Index]);
    }
};

/// The part of a state that is always small.
struct StoryFlow {
    std::vector<StoryThread> Threads{{StoryFrame()}};  // the last one is running
    std::vector<StoryValue> Values;                    // of unfinished calculations
    std::vector<StoryOffer> Offers;
    std::uint64_t Dice = 1;  // the same for every new story, so that it always runs the same way

    size_t Size() const { return Threads.size() + Threads.back().size() + Values.size() + Offers.size(); }
};

/// A number from 0 to below `count`, the same on every device.
std::int64_t RollDice(std::uint64_t& dice, std::int64_t count);

/// Everything that changes while a story is played.
class StoryMemory {
public:
    explicit StoryMemory(const StoryScript& script);

    StoryFlow Flow;
    RememberingRow<std::optional<StoryValue>> Globals;  // by the number of the name; empty when not declared
    RememberingRow<int> Visits;
    RememberingRow<int> LastTurns;  // -1 when never visited
    int Turn = 0;
    std::string Text;
    std::vector<std::string> Tags;

    /// From now on every change can be undone.
    void Remember();
    bool Remembers() const { return _remembers; }
    void Forget();
    void Restore();

    void CountVisit(const StoryContainer& container, bool isAtStart);
    /// Both throw a `StoryError` when the place doesn't count its visits.
    int VisitsOf(StoryPosition place) const;
    int TurnsSince(StoryPosition place) const;  // -1 when never visited

    /// Throws a `StoryError` when there is no such variable.
    StoryValue Read(int name);
    void Declare(int name, StoryValue value, bool isGlobal);
    void Assign(int name, StoryValue value);
    /// The variable that `name` means in the current call, for passing it by reference.
    StoryReference Refer(int name);

    /// Keeps the present globals as those that every new story has.
    void KeepDeclared();

    std::string ToJson() const;
    /// Throws a `StoryError`, and changes nothing, when the text isn't a state of this story.
    void FromJson(std::string_view json);
    bool IsOwn(std::string_view json) const;

private:
    StoryValue* FindOwn(int name, int depth);
    const StoryValue* Find(StoryReference variable);

    const StoryScript& _script;
    std::vector<std::optional<StoryValue>> _declared;
    StoryFlow _flow;
    bool _remembers = false;
};

/*
 * Holds what changes while a story runs, can return the flow, globals and counters to a remembered
 * point, and turns the whole into JSON and back. The small flow is copied whole for undoing, while
 * the rows log their old values one by one. In memory, variables are found by number and by depth
 * in the running thread; the saved state has their names instead. KeepDeclared has to run before
 * saving or loading, because saving compares with what it kept and loading starts from it.
 */
#include "engine/Story/StoryMemory.h"

#include "engine/Story/StoryReader.h"

#include <boost/json/value_to.hpp>
#include <fmt/format.h>
#include <functional>

using StoryElements::Call;

StoryMemory::StoryMemory(const StoryScript& script) : _script(script) {
    Globals.Reset(std::vector<std::optional<StoryValue>>(script.NameCount()));
    Visits.Reset(std::vector<int>(script.VisitSlots(), 0));
    LastTurns.Reset(std::vector<int>(script.TurnSlots(), -1));
}

// Forget or Restore has to come between two calls: a second call would copy the newer flow, while
// the rows would still go back to the first point.
void StoryMemory::Remember() {
    _flow = Flow;
    _remembers = true;
    Globals.Remember();
    Visits.Remember();
    LastTurns.Remember();
}

void StoryMemory::Forget() {
    _remembers = false;
    Globals.Forget();
    Visits.Forget();
    LastTurns.Forget();
}

// Needs a Remember before it, or Flow is swapped with a stale copy. The rows undo their logs from
// the newest entry to the oldest, so a counter that went from 0 to 1 to 2 passes 1 and ends at 0.
// Turn, Text and Tags keep their present values.
void StoryMemory::Restore() {
    std::swap(Flow, _flow);
    _remembers = false;
    Globals.Restore();
    Visits.Restore();
    LastTurns.Restore();
}

void StoryMemory::KeepDeclared() {
    _declared.clear();
    for (int name = 0; name < Globals.Size(); ++name)
        _declared.push_back(Globals[name]);
}

// --- Visits

void StoryMemory::CountVisit(const StoryContainer& container, bool isAtStart) {
    if (container.CountsOnlyAtStart && !isAtStart) return;
    // Goes through Set rather than writing in place, so that Restore can undo the count.
    if (container.VisitSlot >= 0) Visits.Set(container.VisitSlot, Visits[container.VisitSlot] + 1);
    if (container.TurnSlot >= 0) LastTurns.Set(container.TurnSlot, Turn);
}

int StoryMemory::VisitsOf(StoryPosition place) const {
    if (place.In->VisitSlot < 0) throw StoryError(fmt::format("visits of '{}' aren't counted", PathOf(place)));
    return Visits[place.In->VisitSlot];
}

int StoryMemory::TurnsSince(StoryPosition place) const {
    if (place.In->TurnSlot < 0) throw StoryError(fmt::format("turns since '{}' aren't counted", PathOf(place)));
    int last = LastTurns[place.In->TurnSlot];
    // With a last visit in turn 3 and Turn at 5 this gives 2, and 0 within the same turn. The -1
    // is kept apart, since subtracting it would give 6.
    return last < 0 ? -1 : Turn - last;
}

// --- Variables

StoryValue* StoryMemory::FindOwn(int name, int depth) {
    StoryThread& thread = Flow.Threads.back();
    // Depths count from 1 at the bottom of the running thread, and 0 is left for globals. The
    // pointer must be used at once, as adding variables to the frame can move them.
    if (depth < 1 || depth > static_cast<int>(thread.size())) return nullptr;
    for (auto& [known, value] : thread[depth - 1].Variables) {
        if (known == name) return &value;
    }
    return nullptr;
}

const StoryValue* StoryMemory::Find(StoryReference variable) {
    if (variable.Depth > 0) return FindOwn(variable.Name, variable.Depth);
    const std::optional<StoryValue>& global = Globals[variable.Name];
    return global ? &*global : nullptr;
}

StoryReference StoryMemory::Refer(int name) {
    int depth = static_cast<int>(Flow.Threads.back().size());
    const StoryValue* own = FindOwn(name, depth);
    if (!own) return {name, 0};
    // A reference to a reference is resolved here, so a reference never leads to another one.
    auto* handedOver = std::get_if<StoryReference>(own);
    // If x in the third call holds a reference to y at depth 1, the result is {y, 1}, not {x, 3}.
    return handedOver ? *handedOver : StoryReference{name, depth};
}

StoryValue StoryMemory::Read(int name) {
    if (const StoryValue* value = Find(Refer(name))) return *value;
    // A variable hides a list item with the same name. The item becomes a list of one with its
    // definition as origin, so that it can be used like other lists.
    if (const StoryListItem* item = _script.FindItem(_script.NameOf(name))) return StoryList{{item}, {item->Of}};
    throw StoryError(fmt::format("there is no variable '{}'", _script.NameOf(name)));
}

void StoryMemory::Declare(int name, StoryValue value, bool isGlobal) {
    if (isGlobal) return Globals.Set(name, std::move(value));
    // Writes the call's own entry even if it holds a reference, whereas Assign would change the
    // variable referred to. An existing entry is replaced, because FindOwn stops at the first
    // match and wouldn't reach a second one.
    if (StoryValue* own = FindOwn(name, static_cast<int>(Flow.Threads.back().size()))) {
        *own = std::move(value);
    } else {
        Flow.Threads.back().back().Variables.emplace_back(name, std::move(value));
    }
}

void StoryMemory::Assign(int name, StoryValue value) {
    StoryReference variable = Refer(name);
    const StoryValue* old = Find(variable);
    if (!old) throw StoryError(fmt::format("there is no variable '{}'", _script.NameOf(name)));

    // An emptied list still knows which items it could hold.
    auto* oldList = std::get_if<StoryList>(old);
    auto* list = std::get_if<StoryList>(&value);
    // Must happen before the value is stored, as oldList points into the variable itself. LIST_ALL
    // on the emptied variable then still finds the items.
    if (oldList && list && list->Items.empty() && !oldList->Origins.empty()) list->Origins = oldList->Origins;

    // Globals need Set so that the old value is logged; a call's variables can be overwritten
    // directly, because Remember copied the whole flow.
    if (variable.Depth == 0) return Globals.Set(variable.Name, std::move(value));
    *FindOwn(variable.Name, variable.Depth) = std::move(value);
}

// The state moves on by a fixed step, and the result is mixed from a copy of it, so a saved dice
// value leads to the same rolls after loading. The unsigned arithmetic is meant to wrap. The count
// must be above 0: with 6 the remainder is 0 to 5, while 0 would divide by zero.
std::int64_t RollDice(std::uint64_t& dice, std::int64_t count) {
    std::uint64_t mixed = dice += 0x9e3779b97f4a7c15;
    mixed = (mixed ^ (mixed >> 30)) * 0xbf58476d1ce4e5b9;
    mixed = (mixed ^ (mixed >> 27)) * 0x94d049bb133111eb;
    return static_cast<std::int64_t>((mixed ^ (mixed >> 31)) % static_cast<std::uint64_t>(count));
}

// --- Saving. Members that are as in a new story are left out.

namespace {

Json WriteRow(const RememberingRow<int>& row) {
    Json numbers = Json::array();
    for (int i = 0; i < row.Size(); ++i)
        numbers.push_back(row[i]);
    return numbers;
}

using Saved = boost::json::value;

template <class T>
T Get(const Saved& object, std::string_view member) {
    return boost::json::value_to<T>(object.at(member));
}

template <class T>
T GetOr(const Saved& object, std::string_view member, T otherwise) {
    const Saved* value = object.as_object().if_contains(member);
    return value ? boost::json::value_to<T>(*value) : otherwise;
}

/// Empty when there is no such member.
const boost::json::array& ListIn(const Saved& object, std::string_view member) {
    static const boost::json::array none;
    const Saved* list = object.as_object().if_contains(member);
    return list ? list->as_array() : none;
}

std::vector<int> ReadRow(const Saved& numbers, int size) {
    auto row = boost::json::value_to<std::vector<int>>(numbers);
    // Slots are saved without names, so the length must match: a shorter row would later be read
    // beyond its end.
    if (static_cast<int>(row.size()) != size) throw StoryError("the saved state counts other places");
    return row;
}

// TextStart and WrittenBefore aren't saved; a frame that is read back has their defaults, 0 and
// -1. How is saved as its number, so renumbering Call changes the meaning of states already saved.
Json WriteThread(const StoryThread& thread, const StoryScript& script) {
    Json frames = Json::array();
    for (const StoryFrame& frame : thread) {
        Json saved = {{"at", PathOf(frame.At)}};
        if (frame.How != Call::None) saved["how"] = static_cast<int>(frame.How);
        if (frame.IsCalculating) saved["calculating"] = true;
        for (auto& [name, value] : frame.Variables) {
            saved["variables"][script.NameOf(name)] = StoryReader::WriteValue(value, script);
        }
        frames.push_back(std::move(saved));
    }
    return frames;
}

StoryPosition ReadPosition(const Saved& path, const StoryScript& script) {
    const auto text = boost::json::value_to<std::string>(path);
    StoryPosition position = script.Find(text);
    if (!position && !text.empty()) throw StoryError(fmt::format("the saved place '{}' is not in the story", text));
    return position;
}

StoryValue ReadValue(const Saved& json, const StoryScript& script) {
    auto value = StoryReader::ReadValue(json, script);
    if (!value) throw StoryError("the saved state has a value that the story doesn't know");
    return *value;
}

int ReadName(const std::string& name, const StoryScript& script) {
    int number = script.FindName(name);
    if (number < 0) throw StoryError(fmt::format("the story has no variable '{}'", name));
    return number;
}

/// Calls `set` with the number and the value of each saved variable.
void ReadVariables(const Saved& object, const StoryScript& script, const std::function<void(int, StoryValue)>& set) {
    const Saved* variables = object.as_object().if_contains("variables");
    if (!variables) return;
    for (const auto& variable : variables->as_object())
        set(ReadName(std::string(variable.key()), script), ReadValue(variable.value(), script));
}

StoryThread ReadThread(const Saved& frames, const StoryScript& script) {
    StoryThread thread;
    for (const Saved& saved : frames.as_array()) {
        StoryFrame& frame = thread.emplace_back();
        frame.At = ReadPosition(saved.at("at"), script);
        frame.How = static_cast<Call>(GetOr(saved, "how", 0));
        frame.IsCalculating = GetOr(saved, "calculating", false);
        ReadVariables(saved, script, [&](int name, StoryValue value) { frame.Variables.emplace_back(name, value); });
    }
    // Other methods take the last frame of the last thread without checking, so an empty thread
    // must not get into Flow.
    if (thread.empty()) throw StoryError("the saved state stands nowhere");
    if (thread.front().How != Call::None) throw StoryError("the saved state has a call without a caller");
    return thread;
}

}  // namespace

std::string StoryMemory::ToJson() const {
    Json json = {{"story", _script.Fingerprint()}, {"text", Text}, {"tags", Tags}, {"turn", Turn}, {"dice", Flow.Dice}};
    json["threads"] = Json::array();
    for (const StoryThread& thread : Flow.Threads)
        json["threads"].push_back(WriteThread(thread, _script));
    for (const StoryValue& value : Flow.Values)
        json["values"].push_back(StoryReader::WriteValue(value, _script));
    for (const StoryOffer& offer : Flow.Offers) {
        Json saved = {{"at", PathOf(offer.Source)}, {"text", offer.Text}, {"tags", offer.Tags}};
        saved["thread"] = WriteThread(offer.Thread, _script);
        json["choices"].push_back(std::move(saved));
    }
    for (int name = 0; name < Globals.Size(); ++name) {
        // FromJson starts from the declared values, so unchanged ones can be left out: a global
        // declared as 5 is written when it is 7, but not while it is 5.
        if (!Globals[name] || Globals[name] == _declared[name]) continue;
        json["variables"][_script.NameOf(name)] = StoryReader::WriteValue(*Globals[name], _script);
    }
    json["visits"] = WriteRow(Visits);
    json["turns"] = WriteRow(LastTurns);
    // A name typed on another device may hold invalid UTF-8, which must not prevent saving.
    return json.dump(-1, ' ', false, Json::error_handler_t::replace);
}

bool StoryMemory::IsOwn(std::string_view text) const {
    // Parsing without exceptions turns broken text into a discarded value, which isn't an object,
    // so the answer is false. A true answer is about the fingerprint alone; FromJson may still
    // refuse the rest.
    const Json json = Json::parse(text, nullptr, false);
    return json.is_object() && json.value("story", Json()) == Json(_script.Fingerprint());
}

// Reads everything into local variables first, so that an error on the way leaves the memory as it
// was.
void StoryMemory::FromJson(std::string_view text) try {
    const Saved json = StoryReader::Parse(text, "the saved state");
    if (Get<std::uint64_t>(json, "story") != _script.Fingerprint()) {
        throw StoryError("the saved state belongs to another story");
    }

    StoryFlow flow;
    flow.Threads.clear();
    for (const Saved& thread : json.at("threads").as_array())
        flow.Threads.push_back(ReadThread(thread, _script));
    if (flow.Threads.empty()) throw StoryError("the saved state stands nowhere");
    flow.Dice = Get<std::uint64_t>(json, "dice");
    for (const Saved& value : ListIn(json, "values"))
        flow.Values.push_back(ReadValue(value, _script));
    for (const Saved& saved : ListIn(json, "choices")) {
        StoryOffer& offer = flow.Offers.emplace_back();
        offer.Source = ReadPosition(saved.at("at"), _script);
        offer.Text = Get<std::string>(saved, "text");
        offer.Tags = Get<std::vector<std::string>>(saved, "tags");
        offer.Thread = ReadThread(saved.at("thread"), _script);
        // The index is checked before Elements is accessed, and the type because Point later takes
        // the element as a ChoicePoint.
        bool isElement = offer.Source && offer.Source.Index >= 0;
        if (!isElement ||
            !std::holds_alternative<StoryElements::ChoicePoint>(offer.Source.In->Elements[offer.Source.Index])) {
            throw StoryError("the saved state offers a choice that the story doesn't have");
        }
    }
    auto globals = _declared;
    ReadVariables(json, _script, [&](int name, StoryValue value) { globals[name] = std::move(value); });
    auto visits = ReadRow(json.at("visits"), Visits.Size());
    auto turns = ReadRow(json.at("turns"), LastTurns.Size());
    const int turn = Get<int>(json, "turn");
    auto words = Get<std::string>(json, "text");
    auto tags = Get<std::vector<std::string>>(json, "tags");

    // From here on the members change. The remembered point belongs to the replaced state, so it
    // has to go as well.
    Forget();
    Flow = std::move(flow);
    Globals.Reset(std::move(globals));
    Visits.Reset(std::move(visits));
    LastTurns.Reset(std::move(turns));
    Turn = turn;
    Text = std::move(words);
    Tags = std::move(tags);
} catch (const StoryError&) {
    throw;
} catch (const std::exception& error) {
    throw StoryError(fmt::format("the saved state can't be read: {}", error.what()));
}

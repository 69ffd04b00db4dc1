/*
 * Turns the JSON of a compiled story into the containers, lists, names and counting slots of a
 * `StoryScript`. `Read` works in a fixed order: the lists come first, since constants among the
 * elements look up their items; then `ReadContainer` walks the tree and calls itself through
 * `ReadElement` and `ReadEnd`; `ResolveLinks` comes last, since a path may lead to a container
 * that is read later. The script copies the texts it needs, so the JSON can be dropped afterwards.
 * `ReadValue` and `WriteValue` only look things up in the script and add nothing to it.
 */
#include "engine/Story/StoryReader.h"

#include <algorithm>
#include <boost/json/monotonic_resource.hpp>
#include <boost/json/parse.hpp>
#include <boost/json/serialize.hpp>
#include <fmt/format.h>
#include <type_traits>
#include <unordered_map>

using namespace StoryElements;

namespace {

using Value = boost::json::value;
using Object = boost::json::object;
using Array = boost::json::array;

constexpr int OldestVersion = 18;
constexpr int DeepestContainer = 256;

// Bits of a container's `#f` number, so they can be combined: 5 asks for visits that count only at
// the start, without turns.
enum VisitFlags { CountVisits = 1, CountTurns = 2, CountOnlyAtStart = 4 };
// Bits of a choice's `flg` number: 20 is 4 + 16, so it sets `HasChoiceText` and `OnlyOnce` and
// leaves the rest false.
enum ChoiceFlags { Condition = 1, StartText = 2, ChoiceText = 4, Fallback = 8, Once = 16 };

const std::unordered_map<std::string_view, Command> Commands = {
    {"ev", Command::StartCalculating},
    {"/ev", Command::StopCalculating},
    {"out", Command::Print},
    {"pop", Command::Drop},
    {"du", Command::Duplicate},
    {"str", Command::StartString},
    {"/str", Command::EndString},
    {"nop", Command::Nothing},
    {"choiceCnt", Command::CountChoices},
    {"turn", Command::CountTurns},
    {"turns", Command::TurnsSince},
    {"readc", Command::VisitsOfTarget},
    {"rnd", Command::Random},
    {"srnd", Command::SeedRandom},
    {"visit", Command::VisitsBefore},
    {"seq", Command::Shuffle},
    {"thread", Command::StartThread},
    {"done", Command::Done},
    {"end", Command::End},
    {"listInt", Command::ItemFromNumber},
    {"range", Command::ItemsInRange},
    {"lrnd", Command::RandomItem},
    {"#", Command::StartTag},
    {"/#", Command::EndTag},
    {"->->", Command::ReturnFromTunnel},
    {"~ret", Command::ReturnFromFunction},
};

// Nothing when it isn't a whole number, or doesn't fit.
std::optional<int> NumberOf(const Value& json) {
    boost::json::error_code problem;
    const int number = json.to_number<int>(problem);
    return problem ? std::nullopt : std::optional(number);
}

// The text of a member, or nothing when the member is missing or isn't a text.
std::optional<std::string_view> TextIn(const Object& json, const char* key) {
    auto* member = json.if_contains(key);
    return member && member->is_string() ? std::optional<std::string_view>(member->get_string()) : std::nullopt;
}

bool Has(const Object& json, const char* flag) {
    auto* member = json.if_contains(flag);
    return member && member->is_bool() && member->get_bool();
}

int NumberIn(const Object& json, const char* key, int otherwise) {
    auto* member = json.if_contains(key);
    return member ? NumberOf(*member).value_or(otherwise) : otherwise;
}

}  // namespace

Value StoryReader::Parse(std::string_view text, std::string_view what, boost::json::storage_ptr memory) {
    constexpr std::string_view byteOrderMark = "\xEF\xBB\xBF";
    if (text.starts_with(byteOrderMark)) text.remove_prefix(byteOrderMark.size());
    boost::json::parse_options options;
    // A container nested by its name costs two levels of JSON, its array and the end object around
    // it, so 256 of them need about 512 of the 1024 levels here, and `ReadContainer` reaches its
    // limit first.
    options.max_depth = 4 * DeepestContainer;  // the containers' own limit gives a clearer error
    boost::json::error_code problem;
    Value json = boost::json::parse(text, problem, std::move(memory), options);
    if (problem) throw StoryError(fmt::format("{} is no JSON", what));
    return json;
}

void StoryReader::Read(std::string_view text) {
    // Frees its memory only at its end, all at once, which is fast.
    boost::json::monotonic_resource memory;
    // Must be declared after `memory`, so that it is destroyed before the memory that it uses.
    const Value json = Parse(text, "the story", &memory);
    auto* story = json.if_object();
    if (!story) throw StoryError("the story is no JSON object");
    // A missing or unreadable version becomes 0 and is refused below. There is no upper limit.
    int version = NumberIn(*story, "inkVersion", 0);
    if (version < OldestVersion) {
        throw StoryError(fmt::format("the story has the version {}, the oldest known is {}", version, OldestVersion));
    }
    auto* root = story->if_contains("root");
    if (!root || !root->is_array()) throw StoryError("the story has no 'root'");

    if (auto* lists = story->if_contains("listDefs"); lists && lists->is_object()) ReadLists(lists->get_object());
    ReadContainer(root->get_array(), nullptr, -1, "");
    ResolveLinks();
}

void StoryReader::ReadLists(const Object& definitions) {
    for (const auto& definition : definitions) {
        const std::string listName(definition.key());
        // References into the map stay valid when more lists are added, so the items can point
        // back to their list.
        StoryListDefinition& list = _script._lists[listName];
        list.Name = listName;
        if (!definition.value().is_object()) throw StoryError(fmt::format("'{}' is no list", listName));
        for (const auto& item : definition.value().get_object()) {
            const std::string name(item.key());
            const auto number = NumberOf(item.value());
            if (!number) throw StoryError(fmt::format("the item '{}.{}' has no number", listName, name));
            list.Items.push_back({name, *number, &list});
        }
        std::stable_sort(list.Items.begin(), list.Items.end(), [](auto& a, auto& b) { return a.Value < b.Value; });
        // Only now may pointers to the items be handed out: growing the vector and sorting it both
        // move them.
        for (const StoryListItem& item : list.Items) {
            // `emplace` keeps an entry that exists. When the lists A and B both have an x, `x`
            // finds the one that was read first, say that of A, and the other is found only as
            // `B.x`.
            _script._items.emplace(item.Name, &item);
            _script._items.emplace(listName + "." + item.Name, &item);
        }
    }
}

StoryContainer& StoryReader::ReadContainer(const Array& json, const StoryContainer* parent, int index,
                                           std::string_view name) {
    // The deque doesn't move its containers when it grows at the end, so this reference and the
    // `Parent` pointers stay valid while inner containers are added.
    StoryContainer& container = _script._containers.emplace_back();
    container.Parent = parent;
    container.Index = index;
    container.Name = name;
    if (json.empty()) return container;

    // The name is needed first: errors in the elements name the place.
    const Value& last = json.back();
    const Object* end = last.if_object();
    if (end) container.Name = TextIn(*end, "#n").value_or(name);
    // Checked after parent and name are set, since `PathOf` needs them. The root counts as 1, so
    // the 257th level fails; empty containers returned above and don't count.
    if (++_depth > DeepestContainer) {
        throw StoryError(fmt::format("containers lie too deep in each other at '{}'", PathOf({&container, -1})));
    }

    // A last element that is an object or null is the end and no element: `["^Hi", "\n", null]`
    // gives two elements. An array that ends in anything else is read whole.
    bool hasEnd = end || last.is_null();
    int count = static_cast<int>(json.size()) - (hasEnd ? 1 : 0);
    container.Elements.reserve(count);
    for (int i = 0; i < count; ++i)
        container.Elements.push_back(ReadElement(json[i], container, i));
    if (end) ReadEnd(*end, container);
    --_depth;
    return container;
}

void StoryReader::ReadEnd(const Object& end, StoryContainer& container) {
    for (const auto& member : end) {
        const std::string_view key = member.key();
        const Value& value = member.value();
        if (key == "#n") continue;
        if (key == "#f") {
            int flags = NumberOf(value).value_or(0);
            // The elements were read before, and an alternative among them may have taken a slot
            // already; a second one would raise the slot count for nothing.
            if ((flags & CountVisits) && container.VisitSlot < 0) container.VisitSlot = _script._visitSlots++;
            if (flags & CountTurns) container.TurnSlot = _script._turnSlots++;
            container.CountsOnlyAtStart = flags & CountOnlyAtStart;
            continue;
        }
        if (!value.is_array()) {
            throw StoryError(fmt::format("'{}' in '{}' is no container", key, PathOf({&container, -1})));
        }
        // Reached by name only, hence the index -1. It replaces a container of the same name among
        // the elements, as those were read before.
        container.Named[std::string(key)] = &ReadContainer(value.get_array(), &container, -1, key);
    }
}

StoryElement StoryReader::ReadElement(const Value& json, StoryContainer& container, int index) {
    if (auto* elements = json.if_array()) {
        StoryContainer& inner = ReadContainer(*elements, &container, index, "");
        if (!inner.Name.empty()) container.Named[inner.Name] = &inner;
        return &inner;
    }
    if (auto* word = json.if_string()) return ReadWord(*word, container);
    if (auto* object = json.if_object()) {
        StoryElement element = ReadObject(*object);
        // The element isn't stored yet, but it will get this index, since `ReadContainer` adds one
        // element for each JSON value.
        if (std::holds_alternative<ChoicePoint>(element)) _script._choices.push_back({&container, index});
        // An object that `ReadObject` doesn't know may still be a value, such as a list, so it
        // goes on to `ReadValue`.
        if (!std::holds_alternative<Unknown>(element)) return element;
    }
    if (auto value = ReadValue(json, _script)) return Constant{std::move(*value)};
    return Unknown{boost::json::serialize(json)};
}

StoryElement StoryReader::ReadWord(std::string_view word, StoryContainer& container) {
    // Comes first, so that printed words can't be taken for commands: `^end` is the text "end",
    // while `end` is a command.
    if (word.starts_with('^')) return Text{std::string(word.substr(1))};
    if (word == "\n") return LineEnd();
    if (word == "<>") return Glue();
    if (word == "void") return Constant{std::monostate()};
    if (auto command = Commands.find(word); command != Commands.end()) {
        // Alternatives need their container's visits counted, whether it is marked or not.
        if (command->second == Command::VisitsBefore && container.VisitSlot < 0) {
            container.VisitSlot = _script._visitSlots++;
        }
        return command->second;
    }
    if (auto what = FindStoryOperator(word)) return *what;
    return Unknown{std::string(word)};
}

// The first key that holds a text decides the type. Paths are only stored here; `ResolveLinks`
// fills in the targets.
StoryElement StoryReader::ReadObject(const Object& json) {
    constexpr std::pair<const char*, Call> Diverts[] = {
        {"->", Call::None}, {"f()", Call::Function}, {"->t->", Call::Tunnel}, {"x()", Call::Function}};
    for (auto& [key, call] : Diverts) {
        auto path = TextIn(json, key);
        if (!path) continue;
        Divert divert{{std::string(*path), {}}, call};
        divert.HasCondition = Has(json, "c");
        divert.Arguments = NumberIn(json, "exArgs", 0);
        // The path is then a variable's name. `ResolveLinks` still tries it as a path, so
        // `Variable` is what tells that the place comes from a variable.
        if (Has(json, "var")) divert.Variable = NameNumber(*path);
        return divert;
    }
    if (auto path = TextIn(json, "*")) {
        int flags = NumberIn(json, "flg", 0);
        ChoicePoint choice{{std::string(*path), {}}};
        choice.HasCondition = flags & Condition;
        choice.HasStartText = flags & StartText;
        choice.HasChoiceText = flags & ChoiceText;
        choice.IsFallback = flags & Fallback;
        choice.OnlyOnce = flags & Once;
        return choice;
    }
    if (auto path = TextIn(json, "^->")) return Address{std::string(*path), {}};
    if (auto path = TextIn(json, "CNT?")) return VisitsOf{std::string(*path), {}};
    if (auto name = TextIn(json, "VAR?")) return Variable{NameNumber(*name)};
    if (auto name = TextIn(json, "VAR=")) return Assignment{NameNumber(*name), true, !Has(json, "re")};
    if (auto name = TextIn(json, "temp=")) return Assignment{NameNumber(*name), false, !Has(json, "re")};
    if (auto words = TextIn(json, "#")) return Tag{std::string(*words)};
    // Handled here because `NameNumber` can add a name that hasn't been met yet, for which
    // `ReadValue` would return nothing.
    if (auto name = TextIn(json, "^var")) return Constant{StoryReference{NameNumber(*name), NumberIn(json, "ci", -1)}};
    return Unknown();
}

void StoryReader::ResolveLinks() {
    for (StoryContainer& container : _script._containers) {
        for (int i = 0; i < static_cast<int>(container.Elements.size()); ++i) {
            auto resolve = [&](auto& element) {
                using Type = std::decay_t<decltype(element)>;
                if constexpr (std::is_base_of_v<Link, Type>) {
                    // A relative path starts at the element itself, so its first `^` leads to the
                    // container that holds it: from element 3, `.^.0` is the first element of the
                    // same container.
                    element.Target = _script.Find(element.Path, {&container, i});
                    // The target of an element that asks for visits has to count them.
                    constexpr bool NeedsVisits = std::is_same_v<Type, VisitsOf> || std::is_same_v<Type, ChoicePoint>;
                    if (NeedsVisits && element.Target && element.Target.In->VisitSlot < 0) {
                        // Links see containers as constant, but the objects in the script's deque
                        // aren't, so they may be changed here.
                        const_cast<StoryContainer*>(element.Target.In)->VisitSlot = _script._visitSlots++;
                    }
                }
            };
            std::visit(resolve, container.Elements[i]);
        }
    }
}

// Numbers rise from 0 in the order in which names are first met, and each equals the name's index
// in `_names`. Both collections have to grow together, or `NameOf` and `FindName` would disagree.
int StoryReader::NameNumber(std::string_view name) {
    if (const int known = _script.FindName(name); known >= 0) return known;
    _script._names.emplace_back(name);
    return _script._numbers[_script._names.back()] = _script.NameCount() - 1;
}

// --- Values

std::optional<StoryValue> StoryReader::ReadValue(const Value& json, const StoryScript& script) {
    if (auto* truth = json.if_bool()) return *truth;
    // Has to come before `NumberOf`, which would turn 2.0 into the whole number 2 and so change
    // the type.
    if (auto* number = json.if_double()) return static_cast<float>(*number);
    if (auto number = NumberOf(json)) return *number;
    if (auto* text = json.if_string()) {
        const std::string_view word = *text;
        if (word.starts_with('^')) return std::string(word.substr(1));
        return word == "void" ? std::optional<StoryValue>(std::monostate()) : std::nullopt;
    }
    auto* object = json.if_object();
    if (!object) return std::nullopt;

    // While a story is read, `ReadObject` takes these addresses first, so this lookup doesn't run
    // before all containers are there.
    if (auto path = TextIn(*object, "^->")) {
        StoryPosition target = script.Find(*path);
        return target ? std::optional<StoryValue>(target) : std::nullopt;
    }
    if (auto name = TextIn(*object, "^var")) {
        int number = script.FindName(*name);
        if (number < 0) return std::nullopt;
        return StoryReference{number, NumberIn(*object, "ci", -1)};
    }
    auto* items = object->if_contains("list");
    if (!items || !items->is_object()) return std::nullopt;

    StoryList list;
    if (auto* origins = object->if_contains("origins"); origins && origins->is_array()) {
        for (const Value& name : origins->get_array()) {
            // Unknown origins are skipped, while an unknown item below makes the whole value
            // nothing.
            auto* known = name.is_string() ? script.FindList(name.get_string()) : nullptr;
            if (known) list.Origins.push_back(known);
        }
    }
    // Only the keys count; the numbers beside them are ignored, since the items have their values
    // from the definitions.
    for (const auto& named : items->get_object()) {
        const StoryListItem* item = script.FindItem(named.key());
        if (!item) return std::nullopt;
        list.Items.push_back(item);
    }
    list.Tidy();
    return list;
}

Json StoryReader::WriteValue(const StoryValue& value, const StoryScript& script) {
    if (auto* truth = std::get_if<bool>(&value)) return *truth;
    if (auto* number = std::get_if<int>(&value)) return *number;
    if (auto* number = std::get_if<float>(&value)) return *number;
    // The `^` keeps texts apart from other words: the text "void" is written as `^void`, the
    // missing value as `void`.
    if (auto* text = std::get_if<std::string>(&value)) return "^" + *text;
    if (auto* place = std::get_if<StoryPosition>(&value)) return Json::object({{"^->", PathOf(*place)}});
    if (auto* variable = std::get_if<StoryReference>(&value)) {
        return Json::object({{"^var", script.NameOf(variable->Name)}, {"ci", variable->Depth}});
    }
    auto* list = std::get_if<StoryList>(&value);
    if (!list) return "void";

    Json items = Json::object();
    for (const StoryListItem* item : list->Items)
        items[item->Of->Name + "." + item->Name] = item->Value;
    Json origins = Json::array();
    for (const StoryListDefinition* origin : list->Origins)
        origins.push_back(origin->Name);
    return Json::object({{"list", items}, {"origins", origins}});
}

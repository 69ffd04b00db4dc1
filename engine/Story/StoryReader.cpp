#include "engine/Story/StoryReader.h"

#include <algorithm>
#include <fmt/format.h>
#include <type_traits>
#include <unordered_map>

using namespace StoryElements;

namespace {

constexpr int OldestVersion = 18;
constexpr int DeepestContainer = 256;

enum VisitFlags { CountVisits = 1, CountTurns = 2, CountOnlyAtStart = 4 };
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

// The text of a member, or nothing when the member is missing or no text.
const std::string* TextIn(const Json& json, const char* key) {
    auto member = json.find(key);
    return member == json.end() ? nullptr : member->get_ptr<const std::string*>();
}

bool Has(const Json& json, const char* flag) {
    auto member = json.find(flag);
    return member != json.end() && member->is_boolean() && member->get<bool>();
}

int NumberIn(const Json& json, const char* key, int otherwise) {
    auto member = json.find(key);
    return member != json.end() && member->is_number() ? member->get<int>() : otherwise;
}

}  // namespace

Json StoryReader::Parse(std::string_view text, std::string_view what) {
    try {
        return ParseJson(text, 4 * DeepestContainer);  // the containers' own limit says more
    } catch (const Error&) {
        throw StoryError(fmt::format("{} is no JSON", what));
    }
}

void StoryReader::Read(const Json& story) {
    if (!story.is_object()) throw StoryError("the story is no JSON object");
    int version = NumberIn(story, "inkVersion", 0);
    if (version < OldestVersion) {
        throw StoryError(fmt::format("the story has the version {}, the oldest known is {}", version, OldestVersion));
    }
    auto root = story.find("root");
    if (root == story.end() || !root->is_array()) throw StoryError("the story has no 'root'");

    if (auto lists = story.find("listDefs"); lists != story.end()) ReadLists(*lists);
    ReadContainer(*root, nullptr, -1, "");
    ResolveLinks();
}

void StoryReader::ReadLists(const Json& definitions) {
    for (auto& [listName, items] : definitions.items()) {
        StoryListDefinition& list = _script._lists[listName];
        list.Name = listName;
        for (auto& [name, value] : items.items()) {
            if (!value.is_number()) throw StoryError(fmt::format("the item '{}.{}' has no number", listName, name));
            list.Items.push_back({name, value.get<int>(), &list});
        }
        std::stable_sort(list.Items.begin(), list.Items.end(), [](auto& a, auto& b) { return a.Value < b.Value; });
        for (const StoryListItem& item : list.Items) {
            _script._items.emplace(item.Name, &item);
            _script._items.emplace(listName + "." + item.Name, &item);
        }
    }
}

StoryContainer& StoryReader::ReadContainer(const Json& json, const StoryContainer* parent, int index,
                                           const std::string& name) {
    StoryContainer& container = _script._containers.emplace_back();
    container.Parent = parent;
    container.Index = index;
    container.Name = name;
    if (json.empty()) return container;

    // The name is needed first: whatever stands inside may have to say where it is.
    const Json& end = json.back();
    if (auto* own = end.is_object() ? TextIn(end, "#n") : nullptr) container.Name = *own;
    if (++_depth > DeepestContainer) {
        throw StoryError(fmt::format("containers lie too deep in each other at '{}'", PathOf({&container, -1})));
    }

    bool hasEnd = end.is_null() || end.is_object();
    int count = static_cast<int>(json.size()) - (hasEnd ? 1 : 0);
    container.Elements.reserve(count);
    for (int i = 0; i < count; ++i)
        container.Elements.push_back(ReadElement(json[i], container, i));
    if (end.is_object()) ReadEnd(end, container);
    --_depth;
    return container;
}

void StoryReader::ReadEnd(const Json& end, StoryContainer& container) {
    for (auto& [key, value] : end.items()) {
        if (key == "#n") continue;
        if (key == "#f") {
            int flags = value.is_number() ? value.get<int>() : 0;
            if ((flags & CountVisits) && container.VisitSlot < 0) container.VisitSlot = _script._visitSlots++;
            if (flags & CountTurns) container.TurnSlot = _script._turnSlots++;
            container.CountsOnlyAtStart = flags & CountOnlyAtStart;
            continue;
        }
        if (!value.is_array()) {
            throw StoryError(fmt::format("'{}' in '{}' is no container", key, PathOf({&container, -1})));
        }
        container.Named[key] = &ReadContainer(value, &container, -1, key);
    }
}

StoryElement StoryReader::ReadElement(const Json& json, StoryContainer& container, int index) {
    if (json.is_array()) {
        StoryContainer& inner = ReadContainer(json, &container, index, "");
        if (!inner.Name.empty()) container.Named[inner.Name] = &inner;
        return &inner;
    }
    if (auto* word = json.get_ptr<const std::string*>()) return ReadWord(*word, container);
    if (json.is_object()) {
        StoryElement element = ReadObject(json);
        if (std::holds_alternative<ChoicePoint>(element)) _script._choices.push_back({&container, index});
        if (!std::holds_alternative<Unknown>(element)) return element;
    }
    if (auto value = ReadValue(json, _script)) return Constant{std::move(*value)};
    return Unknown{json.dump()};
}

StoryElement StoryReader::ReadWord(const std::string& word, StoryContainer& container) {
    if (word.starts_with('^')) return Text{word.substr(1)};
    if (word == "\n") return LineEnd();
    if (word == "<>") return Glue();
    if (word == "void") return Constant{std::monostate()};
    if (auto command = Commands.find(word); command != Commands.end()) {
        // Alternatives need the count of their container, whether it is marked or not.
        if (command->second == Command::VisitsBefore && container.VisitSlot < 0) {
            container.VisitSlot = _script._visitSlots++;
        }
        return command->second;
    }
    if (auto what = FindStoryOperator(word)) return *what;
    return Unknown{word};
}

StoryElement StoryReader::ReadObject(const Json& json) {
    constexpr std::pair<const char*, Call> Diverts[] = {
        {"->", Call::None}, {"f()", Call::Function}, {"->t->", Call::Tunnel}, {"x()", Call::Function}};
    for (auto& [key, call] : Diverts) {
        auto* path = TextIn(json, key);
        if (!path) continue;
        Divert divert{{*path, {}}, call};
        divert.HasCondition = Has(json, "c");
        divert.Arguments = NumberIn(json, "exArgs", 0);
        if (Has(json, "var")) divert.Variable = NameNumber(*path);
        return divert;
    }
    if (auto* path = TextIn(json, "*")) {
        int flags = NumberIn(json, "flg", 0);
        ChoicePoint choice{{*path, {}}};
        choice.HasCondition = flags & Condition;
        choice.HasStartText = flags & StartText;
        choice.HasChoiceText = flags & ChoiceText;
        choice.IsFallback = flags & Fallback;
        choice.OnlyOnce = flags & Once;
        return choice;
    }
    if (auto* path = TextIn(json, "^->")) return Address{*path, {}};
    if (auto* path = TextIn(json, "CNT?")) return VisitsOf{*path, {}};
    if (auto* name = TextIn(json, "VAR?")) return Variable{NameNumber(*name)};
    if (auto* name = TextIn(json, "VAR=")) return Assignment{NameNumber(*name), true, !Has(json, "re")};
    if (auto* name = TextIn(json, "temp=")) return Assignment{NameNumber(*name), false, !Has(json, "re")};
    if (auto* words = TextIn(json, "#")) return Tag{*words};
    if (auto* name = TextIn(json, "^var")) return Constant{StoryReference{NameNumber(*name), NumberIn(json, "ci", -1)}};
    return Unknown();
}

void StoryReader::ResolveLinks() {
    for (StoryContainer& container : _script._containers) {
        for (int i = 0; i < static_cast<int>(container.Elements.size()); ++i) {
            auto resolve = [&](auto& element) {
                using Type = std::decay_t<decltype(element)>;
                if constexpr (std::is_base_of_v<Link, Type>) {
                    element.Target = _script.Find(element.Path, {&container, i});
                    // What asks for visits must find them counted.
                    constexpr bool NeedsVisits = std::is_same_v<Type, VisitsOf> || std::is_same_v<Type, ChoicePoint>;
                    if (NeedsVisits && element.Target && element.Target.In->VisitSlot < 0) {
                        const_cast<StoryContainer*>(element.Target.In)->VisitSlot = _script._visitSlots++;
                    }
                }
            };
            std::visit(resolve, container.Elements[i]);
        }
    }
}

int StoryReader::NameNumber(const std::string& name) {
    auto [known, isNew] = _script._numbers.emplace(name, _script.NameCount());
    if (isNew) _script._names.push_back(name);
    return known->second;
}

// --- Values

std::optional<StoryValue> StoryReader::ReadValue(const Json& json, const StoryScript& script) {
    if (json.is_boolean()) return json.get<bool>();
    if (json.is_number_integer()) return json.get<int>();
    if (json.is_number_float()) return json.get<float>();
    if (auto* word = json.get_ptr<const std::string*>()) {
        if (word->starts_with('^')) return word->substr(1);
        return *word == "void" ? std::optional<StoryValue>(std::monostate()) : std::nullopt;
    }
    if (!json.is_object()) return std::nullopt;

    if (auto* path = TextIn(json, "^->")) {
        StoryPosition target = script.Find(*path);
        return target ? std::optional<StoryValue>(target) : std::nullopt;
    }
    if (auto* name = TextIn(json, "^var")) {
        int number = script.FindName(*name);
        if (number < 0) return std::nullopt;
        return StoryReference{number, NumberIn(json, "ci", -1)};
    }
    auto items = json.find("list");
    if (items == json.end() || !items->is_object()) return std::nullopt;

    StoryList list;
    if (auto origins = json.find("origins"); origins != json.end()) {
        for (const Json& name : *origins) {
            auto* known = name.is_string() ? script.FindList(name.get_ref<const std::string&>()) : nullptr;
            if (known) list.Origins.push_back(known);
        }
    }
    for (auto& [name, value] : items->items()) {
        const StoryListItem* item = script.FindItem(name);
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

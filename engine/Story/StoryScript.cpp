/*
 * Follows paths through the tree of containers and builds them again from places. `Find` picks the
 * start, `Follow` cuts the path at its dots, and `Step` takes one part at a time; an empty
 * position at any step ends the walk. The constructor hashes the text and lets a `StoryReader`
 * fill the script.
 */
#include "engine/Story/StoryScript.h"

#include "engine/Story/StoryReader.h"

#include <algorithm>

namespace {

StoryPosition Step(StoryPosition from, std::string_view part) {
    // From an element `^` leads to its container, from a container to its parent, and from the
    // root to nothing.
    if (part == "^") return {from.Index < 0 ? from.In->Parent : from.In, -1};

    // Only a container has elements.
    if (from.Index >= 0) return {};
    // Fewer than nine digits always fit into an int. A longer row of digits is looked up as a
    // name.
    if (part.find_first_not_of("0123456789") == part.npos && !part.empty() && part.size() < 9) {
        int index = std::stoi(std::string(part));
        if (index >= static_cast<int>(from.In->Elements.size())) return {};
        auto* inner = std::get_if<const StoryContainer*>(&from.In->Elements[index]);
        return inner ? StoryPosition{*inner, -1} : StoryPosition{from.In, index};
    }
    auto named = from.In->Named.find(part);
    return named == from.In->Named.end() ? StoryPosition{} : StoryPosition{named->second, -1};
}

StoryPosition Follow(StoryPosition from, std::string_view path) {
    while (from && !path.empty()) {
        size_t dot = std::min(path.find('.'), path.size());
        from = Step(from, path.substr(0, dot));
        path.remove_prefix(std::min(dot + 1, path.size()));
    }
    return from;
}

/// Part of saved states, so it must be the same on every phone and never change.
std::uint64_t HashOf(std::string_view text) {
    std::uint64_t hash = 0xcbf29ce484222325;
    // Read as unsigned, since the sign of `char` differs between platforms and would change the
    // hash.
    for (unsigned char letter : text)
        hash = (hash ^ letter) * 0x100000001b3;
    return hash;
}

}  // namespace

std::string PathOf(StoryPosition position) {
    if (!position) return "";
    const StoryContainer& in = *position.In;
    std::string path;
    // A container with a name is written by it, even if it also has an index. Element 5 of the
    // unnamed container at 0 in S1 grows from `S1` to `S1.0` to `S1.0.5`.
    if (in.Parent) path = in.Name.empty() ? PathOf({in.Parent, in.Index}) : PathOf({in.Parent, -1});
    if (in.Parent && !in.Name.empty()) path += (path.empty() ? "" : ".") + in.Name;
    if (position.Index >= 0) path += (path.empty() ? "" : ".") + std::to_string(position.Index);
    return path;
}

StoryScript::StoryScript(std::string_view json) : _fingerprint(HashOf(json)) {
    StoryReader(*this).Read(json);
}

StoryPosition StoryScript::Find(std::string_view path, StoryPosition from) const {
    if (path.empty()) return {};
    return path.front() == '.' ? Follow(from, path.substr(1)) : Follow({&Root(), -1}, path);
}

int StoryScript::FindName(std::string_view name) const {
    auto number = _numbers.find(name);
    return number == _numbers.end() ? -1 : number->second;
}

const StoryListDefinition* StoryScript::FindList(std::string_view name) const {
    auto list = _lists.find(name);
    return list == _lists.end() ? nullptr : &list->second;
}

const StoryListItem* StoryScript::FindItem(std::string_view name) const {
    auto item = _items.find(name);
    return item == _items.end() ? nullptr : item->second;
}

/*
 * Builds a compiled story as a tree of containers and turns it into JSON arrays in which links are
 * written as paths. While the tree grows, a link holds a pointer to its target. ToJson works out
 * the paths at the end from the names and indices on the way to the root, so each link needs its
 * target by then. Plain elements, links and inner containers share one sequence of indices, while
 * named parts go into the object that closes the array.
 */
#include "studio/Compiler/OutputContainer.h"

#include <algorithm>

namespace Compiler {

namespace {

std::string Join(const std::vector<std::string>& steps) {
    std::string path;
    for (const std::string& step : steps)
        path += (path.empty() ? "" : ".") + step;
    return path;
}

}  // namespace

// The link lives on the heap, so the returned reference stays valid while _elements grows and the
// caller can fill in the target later.
OutputContainer::Link& OutputContainer::AddLink(Link link) {
    _elements.push_back({nullptr, std::make_unique<Link>(std::move(link))});
    return *_elements.back().To;
}

OutputContainer& OutputContainer::AddInner(int flags, std::string name) {
    std::unique_ptr<OutputContainer> inner(new OutputContainer(*this, flags, std::move(name)));
    // Must be read before the push: the old size is the index that the new element gets.
    inner->_index = Size();
    _elements.push_back({nullptr, nullptr, std::move(inner)});
    return *_elements.back().Inner;
}

// Leaves _index at -1, so the path to this part relies on its name, which must not be empty.
OutputContainer& OutputContainer::AddNamed(int flags, std::string name) {
    return *_named.emplace_back(new OutputContainer(*this, flags, std::move(name)));
}

// Counts separately for each kind, starting at 0.
std::string OutputContainer::FreshName(std::string_view kind) {
    auto count = _freshNames.find(kind);
    if (count == _freshNames.end()) count = _freshNames.emplace(kind, 0).first;
    return std::string(kind) + "-" + std::to_string(count->second++);
}

OutputContainer::Steps OutputContainer::StepsFromTop() const {
    Steps steps;
    // Climbs to the root, which adds no step itself, and collects the steps in reverse. A name
    // takes precedence over an index.
    for (const OutputContainer* at = this; at->_parent; at = at->_parent)
        steps.push_back(at->_name.empty() ? std::to_string(at->_index) : at->_name);
    std::reverse(steps.begin(), steps.end());
    return steps;
}

/// Relative to the linking element, unless the path from the root is shorter.
std::string OutputContainer::PathOf(const Link& link, int from) const {
    Steps source = StepsFromTop(), target = link.To->StepsFromTop();
    source.push_back(std::to_string(from));
    if (link.Index >= 0) target.push_back(std::to_string(link.Index));
    std::string whole = Join(target);

    // Drops the shared beginning, then climbs one ".^" for each remaining step of the source. From
    // element 3 of "knot.0" to "knot.c-0" this gives ".^.^.c-0". The whole path is as long, and on
    // a tie the relative one wins.
    auto [sourceRest, targetRest] = std::mismatch(source.begin(), source.end(), target.begin(), target.end());
    std::string relative;
    for (; sourceRest != source.end(); ++sourceRest)
        relative += ".^";
    for (; targetRest != target.end(); ++targetRest)
        relative += "." + *targetRest;
    return relative.size() <= whole.size() ? relative : whole;
}

Json OutputContainer::ToJson(const Link& link, int index) const {
    Json element = Json::object();
    // Only jumps and answers use relative paths; a place that is stored as a value doesn't.
    bool isValue = link.Key == "^->";
    element[link.Key] = isValue ? Join(link.To->StepsFromTop()) : PathOf(link, index);
    element.update(link.More);
    return element;
}

void OutputContainer::AddMembers(Json& members) const {
    for (const auto& part : _named)
        members[part->_name] = part->ToJson();
    if (_flags) members["#f"] = _flags;
    // A named part has its name as its key in the parent, so "#n" is written just for inner
    // containers.
    if (_index >= 0 && !_name.empty()) members["#n"] = _name;
}

Json OutputContainer::ToJson() const {
    Json elements = Json::array();
    for (int i = 0; i < Size(); i++) {
        const Element& element = _elements[i];
        if (element.Inner)
            elements.push_back(element.Inner->ToJson());
        else if (element.To)
            elements.push_back(ToJson(*element.To, i));
        else
            elements.push_back(element.Plain);
    }
    Json members = Json::object();
    AddMembers(members);
    // The last entry is reserved for the members, and null fills it when there are none. Without
    // it a reader would take the last element for them.
    elements.push_back(members.empty() ? Json() : std::move(members));
    return elements;
}

}  // namespace Compiler

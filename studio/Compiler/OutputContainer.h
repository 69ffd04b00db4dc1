#pragma once

#include "engine/Core/Json.h"

#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace Compiler {

/// A part of a compiled story: elements that run one after the other, and named parts that are only reached by jumps.
class OutputContainer {
public:
    enum Flag { CountsVisits = 1, CountsTurns = 2, CountsAtStart = 4 };

    /// An element with a path, such as {"->": path, "c": true}. The place may become known later.
    struct Link {
        std::string Key;
        const OutputContainer* To = nullptr;
        int Index = -1;  // of an element in it
        Json More = Json::object();
    };

    OutputContainer() = default;
    OutputContainer(const OutputContainer&) = delete;

    void Add(Json element) { _elements.push_back({std::move(element)}); }
    Link& AddLink(Link link);
    OutputContainer& AddInner(int flags, std::string name = {});
    OutputContainer& AddNamed(int flags, std::string name);
    /// A name that no other part of this container has: "c-0", "c-1" …
    std::string FreshName(std::string_view kind);

    void SetFlag(Flag flag) { _flags |= flag; }
    int Size() const { return static_cast<int>(_elements.size()); }

    Json ToJson() const;

private:
    struct Element {
        Json Plain;
        std::unique_ptr<Link> To;
        std::unique_ptr<OutputContainer> Inner;
    };
    using Steps = std::vector<std::string>;

    OutputContainer(OutputContainer& parent, int flags, std::string name)
        : _parent(&parent), _flags(flags), _name(std::move(name)) {}
    Steps StepsFromTop() const;
    std::string PathOf(const Link& link, int from) const;
    Json ToJson(const Link& link, int index) const;
    void AddMembers(Json& members) const;

    OutputContainer* _parent = nullptr;
    int _index = -1;  // in the parent, unless it is only reached by jumps
    int _flags = 0;
    std::string _name;
    std::vector<Element> _elements;
    std::vector<std::unique_ptr<OutputContainer>> _named;
    std::map<std::string, int, std::less<>> _freshNames;
};

}  // namespace Compiler

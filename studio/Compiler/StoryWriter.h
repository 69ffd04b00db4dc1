#pragma once

#include "studio/Compiler/OutputContainer.h"
#include "studio/Compiler/StoryMistake.h"
#include "studio/Compiler/StoryTree.h"

#include <map>
#include <optional>
#include <set>

namespace Compiler {

/// Writes a parsed story as the JSON for the interpreter, and reports links without a target.
class StoryWriter {
public:
    StoryWriter(const StoryTree& tree, std::string_view fileName, std::vector<StoryMistake>& mistakes)
        : _tree(tree), _file(fileName), _mistakes(mistakes) {}

    /// Null when the story has mistakes, including those that the parser found.
    Json Write();

private:
    /// A path that the story can take through a container, as far as it is written.
    struct Strand {
        OutputContainer* At = nullptr;
        int Line = 0;
        bool IsOpen = true;   // no jump ends it
        bool Offers = false;  // the story may wait for an answer here
    };
    using Strands = std::vector<Strand>;

    /// One of several bodies: the one with a matching value runs, or the last one without a value.
    struct Case {
        const Expression* When = nullptr;
        const TreeFlow* Body = nullptr;
        std::vector<Json> Behind;  // runs when it doesn't match
    };

    /// A link to a place that may be written later.
    struct OpenLink {
        OutputContainer::Link* Link;
        std::string Name;
        std::vector<std::string> Scopes;
        int Line;
        bool CountsTurns;
    };

    void CollectNames();
    void WritePlace(const StoryPlace& place, OutputContainer& container);
    void WriteVariables(OutputContainer& top);

    /// Writes answers and gathers of one depth and everything below them. Branches that end without a jump are added to
    /// `loose`, for the next gather outside. Returns how the path through `root` itself ends.
    Strand WriteWeave(const TreeFlow& flow, size_t& next, int depth, OutputContainer& root, Strands& loose);
    OutputContainer& WriteChoice(const Choice& choice, int line, OutputContainer& at);
    TreeFlow KeepText(const TreeFlow& text, OutputContainer& at);
    OutputContainer& WriteGather(const Gather& gather, int line, OutputContainer& root, const Strand& trunk);

    void Write(const TreeElement& element, Strand& here, Strands& loose);
    void Write(const Jump& jump, int line, Strand& here);
    void Write(const Condition& condition, Strand& here, Strands& loose);
    void Write(const Alternatives& alternatives, Strand& here, Strands& loose);
    void WriteCases(const std::vector<Case>& cases, bool compare, OutputContainer& fork, Strand& here, Strands& loose);
    void WriteText(const TreeFlow& flow, OutputContainer& at);

    void Write(const Expression& value, OutputContainer& at);
    void WriteName(const Expression& value, OutputContainer& at);
    void WriteList(const Expression& value, OutputContainer& at);
    void WriteCall(const Expression& call, OutputContainer& at);
    void WriteArguments(const std::string& to, const std::vector<Expression>& arguments, int line, OutputContainer& at);

    void AddLinkTo(const std::string& name, std::string key, int line, OutputContainer& at, bool countsTurns = false);
    void CloseLinks();
    void Register(const std::string& name, OutputContainer& container, int line);
    std::vector<std::string> Scopes() const;
    const StoryPlace* FindPlace(const std::string& name) const;
    /// The list item's full name and value.
    std::optional<std::pair<std::string, int>> FindItem(const std::string& name) const;
    bool IsLocal(const std::string& name) const { return _locals && _locals->count(name); }
    bool IsVariable(const std::string& name) const { return IsLocal(name) || _variables.count(name); }
    void Tell(int line, std::string message) { _mistakes.push_back({_file, line, std::move(message)}); }

    const StoryTree& _tree;
    std::string _file;
    std::vector<StoryMistake>& _mistakes;

    std::set<std::string> _variables;
    std::map<std::string, const StoryPlace*> _places;  // knots and stitches by their full names
    std::map<std::string, OutputContainer*> _targets;  // the same and labels, in the compiled story
    std::vector<OpenLink> _openLinks;

    std::string _scope;  // the knot or stitch that is being written
    const std::set<std::string>* _locals = nullptr;
    bool _inFunction = false;
    std::set<std::string> _openConstants;
    int _keptTexts = 0;
};

}  // namespace Compiler

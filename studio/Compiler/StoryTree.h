#pragma once

#include "engine/Core/Json.h"

#include <map>
#include <optional>
#include <set>
#include <string>
#include <variant>
#include <vector>

namespace Compiler {

struct TreeElement;

/// What stands on a line or in a block, in its order.
using TreeFlow = std::vector<TreeElement>;

/// A value that the story works out while it runs.
struct Expression {
    enum class Kind { Value, Text, Name, Target, List, Call, Operator };

    Kind Is = Kind::Value;
    int Line = 0;
    Json Value;                      // a number or a boolean
    std::string Name;                // a variable, a place, a function, or an operator as the compiled story calls it
    std::vector<Expression> Inputs;  // operands, arguments, items
    TreeFlow Text;
};

struct PlainText {
    std::string Text;
};
struct LineEnd {};
struct Glue {};
struct Print {
    Expression Value;
};
struct Tag {
    TreeFlow Text;
};

/// Goes somewhere: for good, or as a tunnel or a thread that comes back.
struct Jump {
    enum class Kind { Divert, Tunnel, Thread, Leave };

    Kind Is = Kind::Divert;
    std::string To;  // empty: a tunnel is left for where it began
    std::vector<Expression> Arguments;
};

/// The first branch that fits. With a value, the branches name what it may be.
struct Condition {
    struct Branch {
        std::optional<Expression> When;  // none: "else"
        TreeFlow Body;
    };

    std::optional<Expression> Value;
    std::vector<Branch> Branches;
};

/// Another text each time.
struct Alternatives {
    enum class Order { Stopping, Cycle, Once, Shuffle, ShuffleOnce, ShuffleStopping };

    Order Is = Order::Stopping;
    std::vector<TreeFlow> Texts;
};

struct Assignment {
    std::string Name;
    Expression Value;
    bool IsNew = false;
};
struct Evaluation {
    Expression Value;
};
struct Return {
    std::optional<Expression> Value;
};

/// An answer. What it leads to follows it in the flow, up to the next answer or gather.
struct Choice {
    int Depth = 1;
    bool IsSticky = false;
    bool IsFallback = false;
    std::string Label;
    std::vector<Expression> Conditions;
    TreeFlow Start;  // in the answer and in the text behind it
    TreeFlow Only;   // in the answer alone
};

/// Where the branches of the answers before it come together.
struct Gather {
    int Depth = 1;
    std::string Label;
    bool IsCounted = true;
};

struct TreeElement {
    int Line = 0;
    std::variant<PlainText, LineEnd, Glue, Print, Tag, Jump, Condition, Alternatives, Assignment, Evaluation, Return,
                 Choice, Gather>
        Is;
};

/// A knot or a stitch.
struct StoryPlace {
    struct Parameter {
        std::string Name;
        bool IsReference = false;
    };

    std::string Name;
    int Line = 0;
    bool IsFunction = false;
    std::vector<Parameter> Parameters;
    std::set<std::string> Locals;  // of a knot: also those of its stitches
    TreeFlow Flow;
    std::vector<StoryPlace> Stitches;
};

struct StoryVariable {
    std::string Name;
    int Line = 0;
    Expression Value;
};

struct ListDeclaration {
    std::vector<std::pair<std::string, int>> Items;
};

/// A story as its author wrote it.
struct StoryTree {
    StoryPlace Start;  // what stands before the first knot
    std::vector<StoryPlace> Knots;
    std::vector<StoryVariable> Variables;
    std::map<std::string, Expression> Constants;
    std::vector<std::pair<std::string, ListDeclaration>> Lists;
    std::map<std::string, int> Externals;  // functions of the program, with the number of their parameters
};

}  // namespace Compiler

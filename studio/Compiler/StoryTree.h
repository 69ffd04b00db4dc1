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

/// The elements of a line or a block, in their order.
using TreeFlow = std::vector<TreeElement>;

/// A value that the story calculates while it runs.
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

/// A jump: for good, or as a tunnel or a thread that returns.
struct Jump {
    enum class Kind { Divert, Tunnel, Thread, Leave };

    Kind Is = Kind::Divert;
    std::string To;  // empty: returns from a tunnel
    std::vector<Expression> Arguments;
};

/// The first branch whose condition is true. With a value, the branches compare it.
struct Condition {
    struct Branch {
        std::optional<Expression> When;  // none: "else"
        TreeFlow Body;
    };

    std::optional<Expression> Value;
    std::vector<Branch> Branches;
};

/// A text that changes with each visit.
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

/// An answer. The elements after it, up to the next answer or gather, are its content.
struct Choice {
    int Depth = 1;
    bool IsSticky = false;
    bool IsFallback = false;
    std::string Label;
    std::vector<Expression> Conditions;
    TreeFlow Start;  // in the answer and in the text after it
    TreeFlow Only;   // in the answer alone
};

/// The place where the branches of the answers before it continue together.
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
    StoryPlace Start;  // the part before the first knot
    std::vector<StoryPlace> Knots;
    std::vector<StoryVariable> Variables;
    std::map<std::string, Expression> Constants;
    std::vector<std::pair<std::string, ListDeclaration>> Lists;
    std::map<std::string, int> Externals;  // functions of the program, with the number of their parameters
};

}  // namespace Compiler

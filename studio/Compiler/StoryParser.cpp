/*
 * Reads the source of a story by recursive descent into a StoryTree of places, each with a flow of
 * text, answers and jumps. Read goes through the source, ReadStatement chooses a reader by the
 * first signs of a statement, and ReadParts splits the rest of a line into its parts. ReadBraces
 * and ReadExpression take over inside braces and calculations. They share the position in _text as
 * well as _blocks, _inString and _depth, which say what surrounds that position. A SyntaxError
 * gives up one statement; Recover notes it and reading goes on, so one run can report several
 * mistakes.
 */
#include "studio/Compiler/StoryParser.h"

#include <algorithm>
#include <charconv>
#include <limits>

namespace Compiler {

namespace {

// Braces are read twice when they turn out to be text, so deep nesting also costs time.
constexpr int DeepestNesting = 32;
// Each operator in a chain such as "1 + 1 + 1" puts the tree one level deeper without deeper
// recursion here, so DeepestNesting doesn't limit it. This bound does, at 99 operators in a row.
constexpr int LongestCalculation = 100;

// A type of its own, so that TryExpression can tell it from an ordinary mistake and pass it on.
struct NestingError : SyntaxError {
    using SyntaxError::SyntaxError;
};

/// Counts the open levels, so that a hostile source can't exhaust the stack.
class Nesting {
public:
    Nesting(int& depth, const SourceText& text) : _depth(depth) {
        if (_depth >= DeepestNesting)
            throw NestingError(text.Line(), "expected fewer braces and brackets inside each other");
        // Raised after the check: when the constructor throws, the destructor doesn't run, and a
        // level counted before would stay open.
        _depth++;
    }
    ~Nesting() { _depth--; }

private:
    int& _depth;
};

// Sign is what the author writes and Name what the tree holds, so "and" and "&&" end up as the
// same operator. A higher Strength binds tighter.
struct OperatorSign {
    std::string_view Sign;
    int Strength;
    std::string_view Name;
};

// Longer operators come before those that they begin with.
constexpr OperatorSign OperatorSigns[] = {
    {"||", 1, "||"}, {"or", 1, "||"}, {"&&", 2, "&&"}, {"and", 2, "&&"}, {"==", 3, "=="}, {"!=", 3, "!="},
    {"<=", 3, "<="}, {">=", 3, ">="}, {"<", 3, "<"},   {">", 3, ">"},    {"!?", 4, "!?"}, {"hasnt", 4, "!?"},
    {"?", 4, "?"},   {"has", 4, "?"}, {"^", 4, "L^"},  {"+", 5, "+"},    {"-", 5, "-"},   {"*", 6, "*"},
    {"/", 6, "/"},   {"%", 6, "%"},   {"mod", 6, "%"},
};
constexpr int ComparisonStrength = 3;

bool IsLetter(char c) {
    return c >= 'a' && c <= 'z';
}

// Returns the first sign in the table that fits, or null. Signs made of letters must be whole
// words, otherwise "order" would begin with "or".
const OperatorSign* FindOperator(const SourceText& text) {
    for (const OperatorSign& sign : OperatorSigns)
        if (IsLetter(sign.Sign[0]) ? text.SeesWord(sign.Sign) : text.Sees(sign.Sign)) return &sign;
    return nullptr;
}

// Needs at least one input, since the operator takes its line from the first.
Expression Operate(std::string_view name, std::vector<Expression> inputs) {
    int line = inputs.front().Line;
    return {Expression::Kind::Operator, line, nullptr, std::string(name), std::move(inputs)};
}

// True for empty text too; jumps, braces and other parts are not blank.
bool IsBlank(const TreeElement& element) {
    auto* text = std::get_if<PlainText>(&element.Is);
    return text && text->Text.find_first_not_of(" \t\r") == std::string::npos;
}

void TrimEnd(TreeFlow& flow) {
    auto* text = flow.empty() ? nullptr : std::get_if<PlainText>(&flow.back().Is);
    if (!text) return;
    // In text made of blanks the search gives npos, and npos + 1 is 0, so everything is erased and
    // the element goes.
    text->Text.erase(text->Text.find_last_not_of(" \t\r") + 1);
    if (text->Text.empty()) flow.pop_back();
}

void TrimStart(TreeFlow& flow) {
    auto* text = flow.empty() ? nullptr : std::get_if<PlainText>(&flow.front().Is);
    if (!text) return;
    text->Text.erase(0, text->Text.find_first_not_of(" \t\r"));
    if (text->Text.empty()) flow.erase(flow.begin());
}

// Tunnels and threads don't count, so a line that ends with one still gets its line end in
// EndLine.
bool LeavesForGood(const TreeElement& element) {
    auto* jump = std::get_if<Jump>(&element.Is);
    return jump && (jump->Is == Jump::Kind::Divert || jump->Is == Jump::Kind::Leave);
}

/// "->" without a name: continue with the lines below.
bool LeadsOn(const TreeElement& element) {
    auto* jump = std::get_if<Jump>(&element.Is);
    return jump && jump->Is == Jump::Kind::Divert && jump->To.empty();
}

}  // namespace

template <class Part>
void StoryParser::Add(TreeFlow& flow, int line, Part part) {
    flow.push_back({line, std::move(part)});
}

// Notes the mistake and drops the rest of the line. When the position is already at "==", skipping
// would lose the header of the next knot.
void StoryParser::Recover(const SyntaxError& error) {
    _mistakes.push_back({_file, error.Line, error.what()});
    if (!_text.Sees("==")) _text.SkipLine();  // a knot ends everything that was left open
}

// ---- places ----

StoryTree StoryParser::Read() {
    // Lines before the first header belong to Start, which has locals of its own.
    _tree.Start.Line = 1;
    _locals = &_tree.Start.Locals;
    StoryPlace* place = &_tree.Start;
    while (_text.SkipSpace(), !_text.AtEnd()) {
        try {
            if (!_text.Sees("=")) {
                ReadStatement(place->Flow);
                continue;
            }
            // Must be asked before ReadHeader, which takes the '=' signs.
            bool isKnot = _text.Sees("==");
            StoryPlace header = ReadHeader();
            if (!isKnot && _tree.Knots.empty()) throw SyntaxError(header.Line, "expected a knot before this stitch");
            auto& siblings = isKnot ? _tree.Knots : _tree.Knots.back().Stitches;
            // Adding a place may move its siblings in memory, so place and _locals are both set
            // anew right afterwards. If the header fails, neither changes and the lines below join
            // the place before.
            place = &siblings.emplace_back(std::move(header));
            // Stitches share the locals of their knot, so their parameters are collected there as
            // well.
            _locals = &_tree.Knots.back().Locals;
            for (const auto& parameter : place->Parameters)
                _locals->insert(parameter.Name);
        } catch (const SyntaxError& error) {
            Recover(error);
        }
    }
    // Gives the tree away, so a parser can read just one source.
    return std::move(_tree);
}

// Reads the header of a knot or a stitch, and what follows EXTERNAL, where no '=' stands. The
// loops over '=' therefore accept none at all, and signs after the name are optional.
StoryPlace StoryParser::ReadHeader() {
    StoryPlace place{.Line = _text.Line()};
    while (_text.Take("=")) {
    }
    _text.SkipBlanks();
    place.IsFunction = _text.TakeWord("function");
    place.Name = _text.ExpectName("a name after '='");
    _text.SkipBlanks();
    if (_text.Take("(")) place.Parameters = ReadParameters();
    while (_text.Take("=")) {
    }
    _text.SkipBlanks();
    if (!_text.AtLineEnd()) _text.FailExpecting("the end of the line after the name");
    return place;
}

// Starts behind the "(" and takes the ")" too. A comma must be followed by a parameter, so "(a,)"
// is a mistake.
std::vector<StoryPlace::Parameter> StoryParser::ReadParameters() {
    std::vector<StoryPlace::Parameter> parameters;
    while (true) {
        _text.SkipBlanks();
        if (_text.Take(")")) break;
        if (!parameters.empty()) _text.Expect(",", "or ')' after a parameter");
        _text.SkipBlanks();
        bool isReference = _text.TakeWord("ref");
        _text.SkipBlanks();
        _text.Take("->");  // marks a place; every variable can hold one
        parameters.push_back({_text.ExpectName("the name of a parameter"), isReference});
    }
    _text.SkipBlanks();
    return parameters;
}

// ---- lines ----

void StoryParser::ReadStatement(TreeFlow& flow) {
    // The order of the checks below matters: plain text comes last because it accepts nearly
    // everything, and '-' must be told from "->", which starts a jump.
    _text.SkipBlanks();
    if (_text.AtLineEnd()) return;
    if (_text.Take("~")) {
        ReadLogic(flow);
        _text.SkipBlanks();
        // Inside a block the closing brace may stand on the same line, as in "~ x = 1 }".
        if (!_text.AtLineEnd() && !(_blocks && _text.Sees("}"))) _text.FailExpecting("the end of the line");
        return;
    }
    if (_text.Sees("*") || _text.Sees("+")) return ReadChoice(flow);
    if (_text.Sees("-") && !_text.Sees("->")) return ReadGather(flow);
    if (_text.Sees("<-")) return ReadThread(flow);
    if (_text.Sees("TODO:")) return _text.SkipLine();
    if (ReadDeclaration()) return;
    ReadLine(flow);
}

// Returns false with the position unchanged when no keyword stands here, and the line is then read
// as text. TakeWord needs the whole word, so a line that starts with "VARIOUS" is text.
bool StoryParser::ReadDeclaration() {
    int line = _text.Line();
    if (_text.TakeWord("VAR")) {
        std::string name = _text.ExpectName("the name of a variable");
        _text.Expect("=", "after the name of the variable");
        _tree.Variables.push_back({name, line, ReadExpression()});
    } else if (_text.TakeWord("CONST")) {
        std::string name = _text.ExpectName("the name of a constant");
        _text.Expect("=", "after the name of the constant");
        Expression value = ReadExpression();
        // The first value stays; emplace doesn't replace it.
        if (!_tree.Constants.emplace(name, value).second)
            throw SyntaxError(line, "constant '" + name + "' stands twice");
    } else if (_text.TakeWord("LIST")) {
        std::string name = _text.ExpectName("the name of a list");
        _text.Expect("=", "after the name of the list");
        // A list is also a variable of the same name. "LIST mood = calm, (happy)" declares two
        // items, and the variable starts with mood.happy.
        Expression chosen{Expression::Kind::List, line, nullptr, name};
        _tree.Lists.emplace_back(name, ReadListItems(chosen, name));
        _tree.Variables.push_back({name, line, chosen});
    } else if (_text.TakeWord("EXTERNAL")) {
        StoryPlace header = ReadHeader();
        // Just the number of parameters is kept, not their names.
        _tree.Externals[header.Name] = static_cast<int>(header.Parameters.size());
    } else {
        return false;
    }
    _text.SkipBlanks();
    if (!_text.AtLineEnd()) _text.FailExpecting("the end of the line");
    return true;
}

// Values count up from the item before unless a number is given: "a, b = 5, c" gives 1, 5 and 6.
// The items in parentheses go into chosen under their full names.
ListDeclaration StoryParser::ReadListItems(Expression& chosen, const std::string& list) {
    ListDeclaration items;
    int value = 0;
    do {
        // The increment below would overflow after an item with the largest int.
        if (value == std::numeric_limits<int>::max()) _text.Fail("expected a smaller number for the item before");
        _text.SkipBlanks();
        bool isChosen = _text.Take("(");
        std::string name = _text.ExpectName("the name of an item");
        _text.SkipBlanks();
        value++;
        if (_text.Take("=")) {
            _text.SkipBlanks();
            bool isNegative = _text.Take("-");
            Expression number = ReadNumber();
            if (!number.Value.is_number_integer()) _text.Fail("expected a whole number as the value of an item");
            // ReadNumber has already refused whole numbers beyond int, so neither get nor the
            // change of sign overflows.
            value = number.Value.get<int>() * (isNegative ? -1 : 1);
        }
        if (isChosen) {
            // The bracket closes after the value: "(happy = 3)".
            _text.Expect(")", "after the item");
            chosen.Inputs.push_back({Expression::Kind::Name, _text.Line(), nullptr, list + "." + name});
        }
        items.Items.emplace_back(name, value);
        _text.SkipBlanks();
    } while (_text.Take(","));
    return items;
}

// Reads what follows a '~' that the caller has taken. It tries return, then a new or changed
// variable, and at last a calculation whose value isn't assigned.
void StoryParser::ReadLogic(TreeFlow& flow) {
    int line = _text.Line();
    _text.SkipBlanks();
    if (_text.TakeWord("return")) {
        _text.SkipBlanks();
        // "}" and "|" end a return in a one-line branch, where no line end follows.
        bool isEmpty = _text.AtLineEnd() || _text.Sees("}") || _text.Sees("|");
        Add(flow, line, Return{isEmpty ? std::nullopt : std::optional(ReadExpression())});
        return;
    }

    bool isNew = _text.TakeWord("temp");
    _text.SkipBlanks();
    // Remembered because the name may turn out to begin a calculation, such as a call; that is
    // then read again from here.
    size_t start = _text.Position();
    std::string name = _text.TakeName();
    _text.SkipBlanks();
    Expression variable{Expression::Kind::Name, line, nullptr, name};
    Expression one{Expression::Kind::Value, line, 1};
    auto set = [&](Expression value) {
        // Runs after the value was read without a mistake, so a failed line declares no local.
        if (isNew) _locals->insert(name);
        Add(flow, line, Assignment{name, std::move(value), isNew});
    };
    // "x == 1" is a comparison, so "==" has to be ruled out before '=' is taken.
    if (!name.empty() && !_text.Sees("==") && _text.Take("=")) return set(ReadExpression());
    if (isNew) _text.FailExpecting("'temp name = value'");
    if (!name.empty()) {
        if (_text.Take("++")) return set(Operate("+", {variable, one}));
        if (_text.Take("--")) return set(Operate("-", {variable, one}));
        // The whole rest of the calculation is the second input: "x -= 2 - 1" further down becomes
        // x - (2 - 1).
        if (_text.Take("+=")) return set(Operate("+", {variable, ReadExpression()}));
        if (_text.Take("-=")) return set(Operate("-", {variable, ReadExpression()}));
    }
    _text.GoTo(start);
    Add(flow, line, Evaluation{ReadExpression()});
}

// Counts the marks at the start of a line, with or without blanks between them: "* *" is 2. It
// stops at "->", so "- -> shop" is one mark and a jump.
int StoryParser::ReadDepth(std::string_view marks) {
    int depth = 0;
    while (_text.SkipBlanks(), !_text.Sees("->") && !_text.AtEnd() && marks.find(_text.Peek()) != marks.npos) {
        _text.Next();
        if (++depth > DeepestNesting) _text.Fail("expected fewer marks: answers are nested too deeply");
    }
    return depth;
}

// Reads "(name)", or goes back and returns nothing. "(not now)" stays text, because no ")" follows
// the first word.
std::string StoryParser::ReadLabel() {
    size_t start = _text.Position();
    if (!_text.Take("(")) return {};
    _text.SkipBlanks();
    std::string name = _text.TakeName();
    _text.SkipBlanks();
    if (!name.empty() && _text.Take(")")) return name;
    _text.GoTo(start);
    return {};
}

// Spreads an answer over the Choice and the flow behind it. With "* Hello [there] friend", Start
// gets "Hello ", Only gets "there", and " friend" follows the Choice as a part of the flow.
void StoryParser::ReadChoice(TreeFlow& flow) {
    int line = _text.Line();
    Choice choice;
    choice.IsSticky = _text.Sees("+");
    choice.Depth = ReadDepth(choice.IsSticky ? "+" : "*");
    choice.Label = ReadLabel();
    while (_text.SkipBlanks(), _text.Sees("{")) {
        size_t start = _text.Position();
        _text.Take("{");
        auto condition = TryExpression();
        // Braces that aren't a value, such as "{a|b}", belong to the text of the answer, so
        // reading goes back to the '{'. A plain "{x}" in this place is a condition and isn't
        // printed.
        if (!condition || !_text.Take("}")) {
            _text.GoTo(start);
            break;
        }
        choice.Conditions.push_back(std::move(*condition));
    }

    ReadParts(choice.Start, _blocks ? "[}" : "[");
    TreeFlow behind;
    if (_text.Take("[")) {
        ReadParts(choice.Only, "]");
        if (!_text.Take("]")) _text.FailExpecting("']' at the end of the answer");
        TrimStart(choice.Only);
        TrimEnd(choice.Only);
        if (choice.Start.empty() && choice.Only.empty()) throw SyntaxError(line, "expected text in the answer");
    } else {
        // Without brackets the answer is cut at its first jump: "* Go -> shop" keeps "Go " in
        // Start, and the jump moves behind the Choice.
        auto isJump = [](const TreeElement& part) { return std::holds_alternative<Jump>(part.Is); };
        auto jump = std::find_if(choice.Start.begin(), choice.Start.end(), isJump);
        behind.assign(std::make_move_iterator(jump), std::make_move_iterator(choice.Start.end()));
        choice.Start.erase(jump, choice.Start.end());
        // Before a jump the blank stays, because the text goes on at the target.
        if (behind.empty()) TrimEnd(choice.Start);
        // An answer without text is a fallback, as in "* -> shop". With neither text nor a jump it
        // is a mistake.
        choice.IsFallback = choice.Start.empty();
        if (choice.IsFallback && behind.empty()) throw SyntaxError(line, "expected text in the answer, or '->'");
        // A lone "->" just leads to the lines below, so nothing has to stand behind the Choice.
        if (!behind.empty() && LeadsOn(behind[0])) behind.clear();
    }
    // Copied, because the next line moves the choice away.
    bool isFallback = choice.IsFallback;
    Add(flow, line, std::move(choice));
    // Taken after the Choice was added, so EndLine looks at the parts behind it and not at the
    // Choice itself.
    size_t lineStart = flow.size();
    std::move(behind.begin(), behind.end(), std::back_inserter(flow));
    if (isFallback) return;
    ReadParts(flow, _blocks ? "}" : "");
    EndLine(flow, lineStart);
}

// Reads no more than the marks and the label. The rest of the line is the next statement, so text
// or an answer may follow directly.
void StoryParser::ReadGather(TreeFlow& flow) {
    int line = _text.Line();
    int depth = ReadDepth("-");
    Add(flow, line, Gather{depth, ReadLabel()});
}

void StoryParser::ReadThread(TreeFlow& flow) {
    int line = _text.Line();
    _text.Take("<-");
    Jump jump{Jump::Kind::Thread, _text.ExpectName("the name of a knot after '<-'", true)};
    _text.SkipBlanks();
    if (_text.Sees("(")) jump.Arguments = ReadArguments();
    _text.SkipBlanks();
    if (!_text.AtLineEnd() && !(_blocks && _text.Sees("}"))) _text.FailExpecting("the end of the line");
    Add(flow, line, std::move(jump));
}

void StoryParser::ReadLine(TreeFlow& flow) {
    size_t lineStart = flow.size();
    ReadParts(flow, _blocks ? "}" : "");
    // One part means that the brace has no text beside it.
    if (flow.size() == lineStart + 1) {
        // A brace alone on its line: the blanks after its ":" and "|" aren't text.
        if (auto* condition = std::get_if<Condition>(&flow.back().Is))
            for (auto& branch : condition->Branches)
                TrimStart(branch.Body), TrimEnd(branch.Body);
        if (auto* alternatives = std::get_if<Alternatives>(&flow.back().Is))
            for (auto& text : alternatives->Texts)
                TrimStart(text), TrimEnd(text);
    }
    EndLine(flow, lineStart);
}

// Closes the parts from lineStart on. A line without parts gets a line end too, as after "*
// [Yes]", where nothing follows the bracket.
void StoryParser::EndLine(TreeFlow& flow, size_t lineStart) {
    if (flow.size() > lineStart) {
        if (LeavesForGood(flow.back())) return;  // a jump joins the line to the text at its target
        if (std::holds_alternative<PlainText>(flow.back().Is)) TrimEnd(flow);
    }
    Add(flow, _text.Line(), LineEnd{});
}

// ---- parts of a line ----

void StoryParser::ReadParts(TreeFlow& flow, std::string_view ends) {
    // Marks where this run of parts begins, since flow may already hold earlier lines. The sign
    // that ends the run isn't taken; that is left to the caller.
    size_t start = flow.size();
    while (!AtPartEnd(ends)) {
        int line = _text.Line();
        if (_text.Take("<>")) {
            Add(flow, line, Glue{});
        } else if (_text.Sees("{")) {
            ReadBraces(flow);
        } else if (_inString) {
            // Stands before the checks for '}', '#' and "->", so these are plain characters in a
            // string. Glue and braces come earlier and work there too.
            ReadLetter(flow, start);
        } else if (_text.Sees("}")) {
            _text.Fail("expected '{' before this '}'");
        } else if (_text.Sees("#")) {
            ReadTag(flow, ends);
        } else if (_text.Sees("->")) {
            // A blank that stands alone before the jump isn't text: a branch " -> shop" holds just
            // the jump.
            if (flow.size() == start + 1 && IsBlank(flow.back())) flow.pop_back();
            // An end that starts with '[' means the beginning of an answer, the one place where
            // "->" may stand without a name.
            ReadJumps(flow, ends.starts_with("["));
            _text.SkipBlanks();
            if (!AtPartEnd(ends)) _text.FailExpecting("the end of the line after the jump");
        } else {
            ReadLetter(flow, start);
        }
    }
}

// Adds one byte to the text at the end of the flow, or starts a new text. Comparing with start
// keeps it from growing text that stood there before this run.
void StoryParser::ReadLetter(TreeFlow& flow, size_t start) {
    int line = _text.Line();
    _text.Take("\\");  // the next character is text, not a sign
    // A backslash at the end of a line has nothing to protect and disappears.
    if (_text.AtLineEnd()) return;
    bool goesOn = flow.size() > start && std::holds_alternative<PlainText>(flow.back().Is);
    if (!goesOn) Add(flow, line, PlainText{});
    std::get<PlainText>(flow.back().Is).Text += _text.Next();
}

// A tag ends at the next '#', at a jump or at the end of its part, so "# a # b" gives two tags.
// Braces are read into the text of the tag, which may thus hold computed parts.
void StoryParser::ReadTag(TreeFlow& flow, std::string_view ends) {
    int line = _text.Line();
    _text.Take("#");
    _text.SkipBlanks();
    Tag tag;
    while (!AtPartEnd(ends) && !_text.Sees("#") && !_text.Sees("->")) {
        if (_text.Sees("{"))
            ReadBraces(tag.Text);
        else
            ReadLetter(tag.Text, 0);
    }
    TrimEnd(tag.Text);
    if (tag.Text.empty()) throw SyntaxError(line, "expected a tag after '#'");
    Add(flow, line, std::move(tag));
}

void StoryParser::ReadJumps(TreeFlow& flow, bool mayBeEmpty) {
    int line = _text.Line();
    // Must come before the single arrow, which would match its first half.
    if (_text.Take("->->")) {
        Jump leave{Jump::Kind::Leave};
        _text.SkipBlanks();
        leave.To = _text.TakeName(true);
        if (!leave.To.empty() && _text.Sees("(")) leave.Arguments = ReadArguments();
        return Add(flow, line, std::move(leave));
    }
    // An arrow behind a jump turns that jump into a tunnel. "-> a -> b" is a tunnel to a and a
    // divert to b; with one more arrow at the end, b is a tunnel as well.
    std::vector<Jump> jumps;
    while (_text.SkipBlanks(), _text.Take("->")) {
        _text.SkipBlanks();
        std::string to = _text.TakeName(true);
        if (to.empty()) {
            if (jumps.empty() && !mayBeEmpty) _text.FailExpecting("a name after '->'");
            if (jumps.empty())
                jumps.push_back({});
            else
                jumps.back().Is = Jump::Kind::Tunnel;
            break;
        }
        if (!jumps.empty()) jumps.back().Is = Jump::Kind::Tunnel;
        _text.SkipBlanks();
        jumps.push_back({Jump::Kind::Divert, to, _text.Sees("(") ? ReadArguments() : std::vector<Expression>()});
    }
    for (Jump& jump : jumps)
        Add(flow, line, std::move(jump));
}

// ---- braces ----

void StoryParser::ReadBraces(TreeFlow& flow) {
    // Tells the kinds of braces apart by trying them in turn. A line end opens branches, and words
    // such as "shuffle:" open a block of texts. "{gold}" prints a value, "{gold > 5: rich|poor}"
    // is a condition, and what remains, such as "{a|b}", is a list of texts.
    Nesting nesting(_depth, _text);
    int line = _text.Line();
    _text.Take("{");
    _text.SkipBlanks();
    if (_text.AtLineEnd()) {
        Add(flow, line, ReadBranches({}));
    } else if (auto block = ReadAlternativesBlock()) {
        Add(flow, line, std::move(*block));
    } else {
        size_t start = _text.Position();
        auto value = TryExpression();
        // Returns here because the "}" is already taken; the other kinds share the check at the
        // end.
        if (value && _text.Take("}")) return Add(flow, line, Print{std::move(*value)});
        if (value && _text.Take(":")) {
            Add(flow, line, ReadCondition(std::move(*value)));
        } else {
            // The attempt may have moved the position, so the texts are read from the first
            // character again.
            _text.GoTo(start);
            Add(flow, line, ReadAlternatives());
        }
    }
    _text.SkipBlanks();
    if (!_text.Take("}")) _text.FailExpecting("'}' to close the '{' of line " + std::to_string(line));
}

// Returns nothing when no calculation stands here. It doesn't go back by itself, so callers
// remember the position.
std::optional<Expression> StoryParser::TryExpression() {
    try {
        Expression value = ReadExpression();
        _text.SkipBlanks();
        return value;
    } catch (const NestingError&) {
        // If this counted as "not a calculation", each open level would be read a second time as
        // text, and the work would double with every level.
        throw;
    } catch (const SyntaxError&) {
        return {};  // otherwise it is read as text
    }
}

Condition StoryParser::ReadCondition(Expression value) {
    size_t start = _text.Position();
    _text.SkipBlanks();
    if (!_text.AtLineEnd()) {
        // Goes back so that blanks after the ':' are kept as text in the middle of a line.
        _text.GoTo(start);
        Condition condition;
        condition.Branches.push_back({std::move(value), ReadInlineBranch()});
        // The empty condition marks the "else" branch: "{x: a|b}" gives a branch for x with "a"
        // and one without a condition with "b".
        if (_text.Take("|")) condition.Branches.push_back({{}, ReadInlineBranch()});
        if (_text.Sees("|")) _text.Fail("expected at most two texts after a condition");
        return condition;
    }

    _text.SkipSpace();
    // A '-' right after the ':' means that the branches belong to the value, which is kept beside
    // them and not as the condition of one.
    if (_text.Sees("-") && !_text.Sees("->")) return ReadBranches(std::move(value));
    Condition condition;
    // Otherwise the lines up to the first '-' are the branch for the value itself, and the
    // branches after it are appended.
    condition.Branches.push_back({std::move(value), ReadBlock()});
    Condition others = ReadBranches({});
    std::move(others.Branches.begin(), others.Branches.end(), std::back_inserter(condition.Branches));
    return condition;
}

Condition StoryParser::ReadBranches(std::optional<Expression> value) {
    Condition condition{std::move(value), {}};
    while (_text.SkipSpace(), _text.Sees("-") && !_text.Sees("->")) {
        _text.Take("-");
        _text.SkipBlanks();
        // A branch without a condition is an "else", so another one after it is refused.
        if (!condition.Branches.empty() && !condition.Branches.back().When)
            _text.Fail("expected 'else' as the last branch");
        std::optional<Expression> when;
        if (!_text.TakeWord("else")) when = ReadExpression();
        _text.Expect(":", "after the condition of this branch");
        condition.Branches.push_back({std::move(when), ReadBlock()});
    }
    return condition;
}

Alternatives StoryParser::ReadAlternatives() {
    Alternatives alternatives;
    bool isMarked = true;
    if (_text.Take("&"))
        alternatives.Is = Alternatives::Order::Cycle;
    else if (_text.Take("!"))
        alternatives.Is = Alternatives::Order::Once;
    else if (_text.Take("~"))
        alternatives.Is = Alternatives::Order::Shuffle;
    else
        isMarked = _text.Take("$");
    // Behind the mark, so that the second reading of an unmarked single text starts at its first
    // character.
    size_t start = _text.Position();
    do
        alternatives.Texts.push_back(ReadInlineBranch());
    while (_text.Take("|"));
    // One text without a mark is no alternative. For "{gold coins}" the value "gold" is read
    // again, and the message then says that 'coins}' was found where '}', ':' or '|' was expected.
    if (alternatives.Texts.size() > 1 || isMarked || !_text.Sees("}")) return alternatives;
    _text.GoTo(start);
    ReadExpression();  // neither a value nor alternative texts: report why it isn't a value
    _text.FailExpecting("'}', ':' or '|'");
}

std::optional<Alternatives> StoryParser::ReadAlternativesBlock() {
    size_t start = _text.Position();
    // A set, so "shuffle once" and "once shuffle" are the same order.
    std::set<std::string> words;
    while (true) {
        _text.SkipBlanks();
        std::string word = _text.TakeName();
        if (word.empty()) break;
        words.insert(word);
    }
    // The line must end after the ':'. "{once: text}" is therefore a condition on something called
    // once, not a block.
    bool isBlock = _text.Take(":") && (_text.SkipBlanks(), _text.AtLineEnd());
    using Order = Alternatives::Order;
    static const std::map<std::set<std::string>, Order> orders = {{{"stopping"}, Order::Stopping},
                                                                  {{"cycle"}, Order::Cycle},
                                                                  {{"once"}, Order::Once},
                                                                  {{"shuffle"}, Order::Shuffle},
                                                                  {{"shuffle", "once"}, Order::ShuffleOnce},
                                                                  {{"shuffle", "stopping"}, Order::ShuffleStopping}};
    auto order = orders.find(words);
    if (!isBlock || order == orders.end()) {
        _text.GoTo(start);
        return {};
    }
    Alternatives alternatives{order->second, {}};
    while (_text.SkipSpace(), _text.Sees("-") && !_text.Sees("->")) {
        _text.Take("-");
        alternatives.Texts.push_back(ReadBlock());
    }
    if (alternatives.Texts.empty()) _text.FailExpecting("'-' before each of the texts");
    return alternatives;
}

// Reads one text between the signs of a one-line brace, or a piece of logic as in "{x: ~ y = 1}".
// It leaves the "|" or "}" for the caller.
TreeFlow StoryParser::ReadInlineBranch() {
    TreeFlow flow;
    size_t start = _text.Position();
    _text.SkipBlanks();
    if (_text.Take("~")) {
        ReadLogic(flow);
        _text.SkipBlanks();
        if (!_text.Sees("|") && !_text.Sees("}")) _text.FailExpecting("'}' or '|'");
        return flow;
    }
    _text.GoTo(start);
    ReadParts(flow, "|}");
    return flow;
}

// A '-' at the start of a statement belongs to the next branch or text of the surrounding braces,
// so no gather is read inside a block.
bool StoryParser::AtBlockEnd() const {
    return _text.AtEnd() || _text.Sees("}") || _text.Sees("==") || (_text.Sees("-") && !_text.Sees("->"));
}

TreeFlow StoryParser::ReadBlock() {
    TreeFlow flow;
    // While this is above zero, "}" ends a line of text. Mistakes are caught inside the loop, so
    // they can't skip the decrement below.
    _blocks++;
    while (_text.SkipSpace(), !AtBlockEnd()) {
        try {
            ReadStatement(flow);
        } catch (const SyntaxError& error) {
            Recover(error);
        }
    }
    _blocks--;
    return flow;
}

// ---- expressions ----

Expression StoryParser::ReadExpression(int weakest) {
    // Takes operators stronger than weakest and leaves the others to the caller. In "2 + 3 * 4 -
    // 1" the right side of '+' takes "3 * 4" and stops at '-', which isn't stronger than '+'. The
    // result is (2 + (3 * 4)) - 1, and equal operators group from the left.
    Expression left = ReadOperand();
    for (int i = 0; i < LongestCalculation; i++) {
        _text.SkipBlanks();
        // An arrow begins with '-', but it ends the calculation and isn't a minus.
        const OperatorSign* sign = _text.Sees("->") ? nullptr : FindOperator(_text);
        if (!sign || sign->Strength <= weakest) return left;
        _text.Take(sign->Sign);
        left = Operate(sign->Name, {std::move(left), ReadExpression(sign->Strength)});
    }
    _text.Fail("expected a shorter calculation");
}

Expression StoryParser::ReadOperand() {
    // Parentheses, arguments, signs before a value and strings all come back through here, so this
    // one guard limits how deep they go into each other.
    Nesting nesting(_depth, _text);
    _text.SkipBlanks();
    int line = _text.Line();
    if (_text.Sees("\"")) return ReadString();
    if (_text.Sees("(")) return ReadParentheses();
    if (_text.Take("->")) return {Expression::Kind::Target, line, nullptr, _text.ExpectName("a name after '->'", true)};
    // Takes a single operand, so "-a + b" is (-a) + b.
    if (_text.Take("-")) return Operate("_", {ReadOperand()});
    if (_text.Take("!")) return Operate("!", {ReadOperand()});
    // Reaches further than '!': "not a == b" negates the comparison, while "!a == b" compares the
    // negated a.
    if (_text.TakeWord("not")) return Operate("!", {ReadExpression(ComparisonStrength - 1)});
    if (_text.TakeWord("true")) return {Expression::Kind::Value, line, true};
    if (_text.TakeWord("false")) return {Expression::Kind::Value, line, false};

    // Comes after the keywords, which would otherwise be taken as names. TakeName refuses plain
    // digits, and those go on to ReadNumber.
    std::string name = _text.TakeName(true);
    if (name.empty()) return ReadNumber();
    if (!_text.Sees("(")) return {Expression::Kind::Name, line, nullptr, name};
    return {Expression::Kind::Call, line, nullptr, name, ReadArguments()};
}

Expression StoryParser::ReadNumber() {
    std::string digits;
    auto take = [&] {
        while (_text.Peek() >= '0' && _text.Peek() <= '9')
            digits += _text.Next();
    };
    int line = _text.Line();
    take();
    if (digits.empty()) _text.FailExpecting("a value");
    // The dot belongs to the number just when a digit follows it; "3." gives 3 and leaves the dot.
    if (_text.Peek() == '.' && _text.Peek(1) >= '0' && _text.Peek(1) <= '9') {
        digits += _text.Next();
        take();
        double number = 0;
        std::from_chars(digits.data(), digits.data() + digits.size(), number);
        return {Expression::Kind::Value, line, number};
    }
    int number = 0;
    // from_chars reports a number beyond int as an error, which becomes a mistake in the story and
    // not a wrong value.
    if (std::from_chars(digits.data(), digits.data() + digits.size(), number).ec != std::errc())
        _text.Fail("expected a smaller number than " + digits);
    return {Expression::Kind::Value, line, number};
}

Expression StoryParser::ReadString() {
    Expression value{Expression::Kind::Text, _text.Line()};
    _text.Take("\"");
    // Restored on both ways out. A mistake in here may be caught by TryExpression and the same
    // characters read again as text; with the flag left on, '#' and "->" would no longer be signs.
    bool wasInString = std::exchange(_inString, true);
    try {
        ReadParts(value.Text, "\"");
    } catch (...) {
        _inString = wasInString;
        throw;
    }
    _inString = wasInString;
    if (!_text.Take("\"")) _text.FailExpecting("'\"' at the end of the text");
    return value;
}

/// A part of a calculation, or a list: "(a, b)", "()".
Expression StoryParser::ReadParentheses() {
    // Exactly one value gives back that value, so "(a + b) * c" groups as expected. None or
    // several give a list.
    Expression list{Expression::Kind::List, _text.Line()};
    list.Inputs = ReadArguments();
    if (list.Inputs.size() != 1) return list;
    Expression inner = std::move(list.Inputs[0]);
    return inner;
}

// Reads from "(" to the matching ")". As with parameters, a comma needs a value behind it. A
// missing ")" ends in a mistake at the end of the line, since neither a comma nor a value stands
// there.
std::vector<Expression> StoryParser::ReadArguments() {
    std::vector<Expression> arguments;
    _text.Take("(");
    while (_text.SkipBlanks(), !_text.Take(")")) {
        if (!arguments.empty() && !_text.Take(",")) _text.FailExpecting("',' or ')'");
        arguments.push_back(ReadExpression());
    }
    return arguments;
}

}  // namespace Compiler

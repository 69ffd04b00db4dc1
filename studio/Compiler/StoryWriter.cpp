/*
 * Turns the tree of a parsed story into the JSON that an ink runtime plays. Names are collected
 * first, then each place is written into nested containers, where a weave of answers and gathers
 * is tracked as strands: stretches of content that are still open, closed by a jump, or offering
 * answers. Links to names stay without a target until everything is written, so a jump may lead to
 * a place further down. Which names a line can see depends on the current scope and locals, which
 * have to be set before a place is written. A mistake is reported and writing goes on, but the
 * result is then null.
 */
#include "studio/Compiler/StoryWriter.h"

#include <algorithm>

namespace Compiler {

namespace {

// For answers, gathers and changing texts. The "visit" command in a changing text reads this
// count, so without these flags the text would not move on.
constexpr int CountedPart = OutputContainer::CountsVisits | OutputContainer::CountsAtStart;

// An author's names can't begin with this character.
constexpr char KeptTextMark[] = "$";

// An instruction of the compiled story, with the number of values it takes from the stack.
struct Command {
    std::string_view Name;
    size_t Inputs;
};

// Keyed by the name an author writes: RANDOM(1, 6) becomes 1, 6, "rnd". WriteCall looks here
// first, so a list or function with one of these names can't be called.
const std::map<std::string, Command, std::less<>> Commands = {
    {"MIN", {"MIN", 2}},
    {"MAX", {"MAX", 2}},
    {"POW", {"POW", 2}},
    {"FLOOR", {"FLOOR", 1}},
    {"CEILING", {"CEILING", 1}},
    {"INT", {"INT", 1}},
    {"FLOAT", {"FLOAT", 1}},
    {"RANDOM", {"rnd", 2}},
    {"SEED_RANDOM", {"srnd", 1}},
    {"TURNS", {"turn", 0}},
    {"TURNS_SINCE", {"turns", 1}},
    {"READ_COUNT", {"readc", 1}},
    {"CHOICE_COUNT", {"choiceCnt", 0}},
    {"LIST_MIN", {"LIST_MIN", 1}},
    {"LIST_MAX", {"LIST_MAX", 1}},
    {"LIST_ALL", {"LIST_ALL", 1}},
    {"LIST_COUNT", {"LIST_COUNT", 1}},
    {"LIST_VALUE", {"LIST_VALUE", 1}},
    {"LIST_INVERT", {"LIST_INVERT", 1}},
    {"LIST_RANGE", {"range", 3}},
    {"LIST_RANDOM", {"lrnd", 1}},
};

// Zero for everything that is neither an answer nor a gather, which lets callers use the depth as
// a yes or no.
int DepthOf(const TreeElement& element) {
    if (auto* choice = std::get_if<Choice>(&element.Is)) return choice->Depth;
    if (auto* gather = std::get_if<Gather>(&element.Is)) return gather->Depth;
    return 0;
}

// Looks at the flow's own elements alone; answers inside braces belong to the weave of their
// branch.
bool HasWeave(const TreeFlow& flow) {
    return std::any_of(flow.begin(), flow.end(), DepthOf);
}

// True for an empty flow as well. WriteChoice relies on that, because KeepText needs at least one
// element.
bool IsFixed(const TreeFlow& flow) {
    return std::all_of(flow.begin(), flow.end(), [](const TreeElement& part) {
        return !std::holds_alternative<Print>(part.Is) && !std::holds_alternative<Condition>(part.Is) &&
               !std::holds_alternative<Alternatives>(part.Is);
    });
}

// Inside("cave", "door") is "cave.door"; with the empty scope of the whole story the name stays as
// it is.
std::string Inside(const std::string& scope, const std::string& name) {
    return scope.empty() ? name : scope + "." + name;
}

}  // namespace

// The order matters: names before places, because writing looks them up, and links last, because
// their targets are registered while writing.
Json StoryWriter::Write() {
    CollectNames();

    OutputContainer top;
    // Kept as a reference while more is added to the top container, so an inner container must not
    // move when its parent grows.
    OutputContainer& start = top.AddInner(0);
    top.Add("done");
    // The part before the first knot ends by itself if it has no jump.
    TreeFlow flow = _tree.Start.Flow;
    // Joins the open ends of all answers before it, so they too reach the "DONE" that follows. It
    // has no label and isn't counted, since nothing can refer to it.
    flow.push_back({_tree.Start.Line, Gather{1, {}, false}});
    flow.push_back({_tree.Start.Line, Jump{Jump::Kind::Divert, "DONE"}});
    _locals = &_tree.Start.Locals;
    size_t next = 0;
    Strands loose;
    // The strands left in `loose` are not reported here, unlike in WritePlace, because the added
    // gather has already taken up the open ends.
    WriteWeave(flow, next, 1, start, loose);

    for (const StoryPlace& knot : _tree.Knots) {
        _locals = &knot.Locals;
        OutputContainer& container = top.AddNamed(OutputContainer::CountsVisits, knot.Name);
        WritePlace(knot, container);
        for (const StoryPlace& stitch : knot.Stitches) {
            // WritePlace appends the name of its place to the scope and doesn't take it off again,
            // so the scope goes back to the knot before each stitch. Otherwise a second stitch
            // would be written as "knot.first.second".
            _scope = knot.Name;
            WritePlace(stitch, container.AddNamed(OutputContainer::CountsVisits, stitch.Name));
        }
        _scope.clear();
    }
    // The values of global variables belong to no place, so no locals apply to them.
    _locals = nullptr;
    WriteVariables(top);
    // Has to follow WriteVariables too, because the value of a variable can be a place and then
    // opens a link of its own.
    CloseLinks();
    if (!_mistakes.empty()) return nullptr;  // links may have no target

    Json lists = Json::object();
    for (const auto& [name, list] : _tree.Lists) {
        Json& items = lists[name] = Json::object();
        for (const auto& [item, value] : list.Items)
            items[item] = value;
    }
    Json story = Json::object();
    story["inkVersion"] = 21;
    story["root"] = top.ToJson();
    story["listDefs"] = std::move(lists);
    return story;
}

// Fills the tables that the rest of the writer asks. When a name stands twice, the first one stays
// in the table. The table of places points into the tree, so the tree must not change while
// writing.
void StoryWriter::CollectNames() {
    for (const StoryVariable& variable : _tree.Variables)
        if (!_variables.insert(variable.Name).second)
            Tell(variable.Line, "variable '" + variable.Name + "' stands twice");
    auto collect = [&](const StoryPlace& place, const std::string& name) {
        if (!_places.emplace(name, &place).second) Tell(place.Line, "'" + name + "' stands twice");
    };
    for (const StoryPlace& knot : _tree.Knots) {
        if (_variables.count(knot.Name)) Tell(knot.Line, "'" + knot.Name + "' is a variable already");
        collect(knot, knot.Name);
        for (const StoryPlace& stitch : knot.Stitches)
            collect(stitch, knot.Name + "." + stitch.Name);
    }
}

// Expects the scope around the place: empty for a knot, the knot's name for a stitch.
void StoryWriter::WritePlace(const StoryPlace& place, OutputContainer& container) {
    _scope = Inside(_scope, place.Name);
    _inFunction = place.IsFunction;
    _targets.emplace(_scope, &container);
    // Arguments are pushed from first to last, so the last lies on top of the stack. For (a, b)
    // called with 1 and 2, b takes the 2 first, then a takes the 1.
    for (auto parameter = place.Parameters.rbegin(); parameter != place.Parameters.rend(); ++parameter)
        container.Add({{"temp=", parameter->Name}});

    // A knot without content of its own continues in its first stitch. The scope is already the
    // knot, so the bare name of the stitch is enough to find it.
    if (place.Flow.empty() && !place.Stitches.empty())
        return AddLinkTo(place.Stitches[0].Name, "->", place.Line, container);
    size_t next = 0;
    Strands loose;
    // A weave gets its own inner container, which keeps the names of its answers and gathers apart
    // from those of the stitches.
    Strand end = WriteWeave(place.Flow, next, 1, HasWeave(place.Flow) ? container.AddInner(0) : container, loose);
    // A function may simply end, since it goes back to its caller.
    if (place.IsFunction) return;
    // The weave hands back the end of its root separately. If it offers answers, the story goes on
    // through them and it needs no jump.
    if (end.IsOpen && !end.Offers) loose.push_back(end);
    // With std::max, a strand in which nothing was written is still reported no earlier than the
    // heading of its place.
    for (const Strand& strand : loose)
        Tell(std::max(strand.Line, place.Line),
             "the story stops here: expected a jump such as '-> knot', '-> DONE' or '-> END'");
}

// The runtime runs the container "global decl" before the story starts. All values are worked out
// in one "ev" block, in the order of declaration.
void StoryWriter::WriteVariables(OutputContainer& top) {
    if (_tree.Variables.empty()) return;
    OutputContainer& variables = top.AddNamed(0, "global decl");
    variables.Add("ev");
    for (const StoryVariable& variable : _tree.Variables) {
        Write(variable.Value, variables);
        variables.Add({{"VAR=", variable.Name}});
    }
    variables.Add("/ev");
    variables.Add("end");
}

// ---- answers and gathers ----

StoryWriter::Strand StoryWriter::WriteWeave(const TreeFlow& flow, size_t& next, int depth, OutputContainer& root,
                                            Strands& loose) {
    // Writes elements from `next` on until one is shallower than `depth`. For "* A", "* B", "- C",
    // the root offers A and B, each body ends open, and C gets a link from both. The end of the
    // root is returned, because the caller decides how it continues; other open ends go to `loose`
    // for a gather further out.
    Strand trunk{&root};  // holds the answers of this depth: the root, then each gather
    Strand branch;        // the answer that was written last
    Strand rootEnd;
    Strands mine;
    // A strand that is closed needs no continuation, and neither does one that offers answers: the
    // open ends of those answers were already added to `mine` by the deeper call. A missing
    // container means that there was no answer yet.
    auto leave = [&](const Strand& strand) {
        if (strand.At == &root)
            rootEnd = strand;
        else if (strand.At && strand.IsOpen && !strand.Offers)
            mine.push_back(strand);
    };

    while (next < flow.size()) {
        const TreeElement& element = flow[next];
        // Content after an answer belongs to that answer until the next answer or gather. It is a
        // reference, so a jump written below closes the right strand.
        Strand& here = branch.At ? branch : trunk;
        int elementDepth = DepthOf(element);
        // Leaves `next` on this element, for the caller's depth to handle.
        if (elementDepth && elementDepth < depth) break;
        // Goes down one depth at a time: "***" straight after "*" passes through depth 2 and gets
        // to depth 3 there. Open ends from below go to `mine`, so the next gather of this depth
        // joins them as well.
        if (elementDepth > depth) {
            Strand inner = WriteWeave(flow, next, depth + 1, *here.At, mine);
            here.IsOpen = inner.IsOpen;
            here.Offers |= inner.Offers;
            continue;
        }
        next++;
        if (auto* choice = std::get_if<Choice>(&element.Is)) {
            // The previous answer ends here; if it is open, it waits in `mine` for a gather.
            leave(branch);
            trunk.Offers = true;
            branch = {&WriteChoice(*choice, element.Line, *trunk.At), element.Line};
        } else if (auto* gather = std::get_if<Gather>(&element.Is)) {
            leave(branch);
            branch = {};
            OutputContainer& container = WriteGather(*gather, element.Line, root, trunk);
            // These include open ends from deeper answers and from answers inside braces, since
            // both are written with `mine` as their list.
            for (const Strand& strand : mine)
                strand.At->AddLink({"->", &container});
            mine.clear();
            // The root now goes on in the gather or through its answers, so it is handed back as
            // closed and the caller adds no link to it.
            if (trunk.At == &root) rootEnd = {&root, trunk.Line, false, trunk.Offers};
            trunk = {&container, element.Line};
        } else {
            Write(element, here, mine);
        }
    }
    // Whatever no gather of this depth has joined is passed outwards.
    leave(branch);
    leave(trunk);
    std::move(mine.begin(), mine.end(), std::back_inserter(loose));
    return rootEnd;
}

// Writes the answer's text and conditions, the link to its body, and then the body itself, which
// begins with Start once more but without Only.
OutputContainer& StoryWriter::WriteChoice(const Choice& choice, int line, OutputContainer& at) {
    if (_inFunction) Tell(line, "expected no answers in a function");
    TreeFlow start = IsFixed(choice.Start) ? choice.Start : KeepText(choice.Start, at);
    // One bit for each property: 1 conditions, 2 Start, 4 Only, 8 fallback, 16 for an answer that
    // can be taken once. A plain answer with text in Start has 2 + 16 = 18, and a sticky one with
    // a condition added has 1 + 2 = 3.
    int flags = (choice.Conditions.empty() ? 0 : 1) | (start.empty() ? 0 : 2) | (choice.Only.empty() ? 0 : 4) |
                (choice.IsFallback ? 8 : 0) | (choice.IsSticky ? 0 : 16);
    if (flags & 7) {
        // The runtime takes these values off the stack in reverse: the condition, then Only, then
        // Start. The order here must match that.
        at.Add("ev");
        if (!start.empty()) WriteText(start, at);
        if (!choice.Only.empty()) WriteText(choice.Only, at);
        for (size_t i = 0; i < choice.Conditions.size(); i++) {
            Write(choice.Conditions[i], at);
            // Conditions are joined pairwise into one value: three of them become a, b, "&&", c,
            // "&&".
            if (i) at.Add("&&");
        }
        at.Add("/ev");
    }

    OutputContainer& body = at.AddNamed(CountedPart, choice.Label.empty() ? at.FreshName("c") : choice.Label);
    Register(choice.Label, body, line);
    // The body exists already, so this link has its target at once and doesn't wait for
    // CloseLinks.
    at.AddLink({"*", &body, -1, {{"flg", flags}}});

    Strand here{&body};
    Strands none;
    for (const TreeElement& part : start)
        Write(part, here, none);
    return body;
}

/// Changing text is calculated once, so that the text after an answer is the same as in the answer.
TreeFlow StoryWriter::KeepText(const TreeFlow& text, OutputContainer& at) {
    TreeFlow words, kept;
    // Tags stay elements of their own; the rest becomes one text. From "{n} apples #red", the flow
    // that comes back is the kept text followed by the tag.
    for (const TreeElement& part : text)
        (std::holds_alternative<Tag>(part.Is) ? kept : words).push_back(part);
    // The counter runs through the whole story, so two answers never share a name. WriteName knows
    // the mark and reads the value although it isn't among the locals.
    std::string name = KeptTextMark + std::to_string(++_keptTexts);
    at.Add("ev");
    WriteText(words, at);
    at.Add("/ev");
    at.Add({{"temp=", name}});
    kept.insert(kept.begin(), {text.front().Line, Print{{Expression::Kind::Name, text.front().Line, nullptr, name}}});
    return kept;
}

OutputContainer& StoryWriter::WriteGather(const Gather& gather, int line, OutputContainer& root, const Strand& trunk) {
    // After answers, a gather is only reached through them; without any, the story continues into it.
    OutputContainer& parent = trunk.Offers ? root : *trunk.At;
    // The fresh name is taken from the container that receives the gather, since it has to be
    // unique there.
    std::string name = gather.Label.empty() ? parent.FreshName("g") : gather.Label;
    int flags = gather.IsCounted ? CountedPart : 0;
    OutputContainer& container = trunk.Offers ? root.AddNamed(flags, name) : parent.AddInner(flags, name);
    Register(gather.Label, container, line);
    return container;
}

// ---- elements ----

void StoryWriter::Write(const TreeElement& element, Strand& here, Strands& loose) {
    // The line is noted for each element, so that a strand that stops can be reported where its
    // content ended.
    OutputContainer& at = *here.At;
    here.Line = element.Line;
    if (auto* text = std::get_if<PlainText>(&element.Is)) {
        // The "^" marks text, so that a line reading "done" isn't taken for the command.
        at.Add("^" + text->Text);
    } else if (std::holds_alternative<LineEnd>(element.Is)) {
        at.Add("\n");
    } else if (std::holds_alternative<Glue>(element.Is)) {
        at.Add("<>");
    } else if (auto* print = std::get_if<Print>(&element.Is)) {
        at.Add("ev");
        Write(print->Value, at);
        at.Add("out");
        at.Add("/ev");
    } else if (auto* tag = std::get_if<Tag>(&element.Is)) {
        at.Add("#");
        // A strand of its own, so that nothing inside the tag alters the state of the line around
        // it.
        Strand inside{&at};
        for (const TreeElement& part : tag->Text)
            Write(part, inside, loose);
        at.Add("/#");
    } else if (auto* jump = std::get_if<Jump>(&element.Is)) {
        Write(*jump, element.Line, here);
    } else if (auto* condition = std::get_if<Condition>(&element.Is)) {
        Write(*condition, here, loose);
    } else if (auto* alternatives = std::get_if<Alternatives>(&element.Is)) {
        Write(*alternatives, here, loose);
    } else if (auto* assignment = std::get_if<Assignment>(&element.Is)) {
        if (!IsVariable(assignment->Name)) Tell(element.Line, "unknown variable '" + assignment->Name + "'");
        at.Add("ev");
        Write(assignment->Value, at);
        at.Add("/ev");
        // "re" tells the runtime that the variable exists already; without it, the assignment
        // declares a new one.
        Json set = {{IsLocal(assignment->Name) ? "temp=" : "VAR=", assignment->Name}};
        if (!assignment->IsNew) set["re"] = true;
        at.Add(std::move(set));
    } else if (auto* evaluation = std::get_if<Evaluation>(&element.Is)) {
        at.Add("ev");
        Write(evaluation->Value, at);
        // The statement has no use for the result, which would otherwise stay on the stack.
        at.Add("pop");
        at.Add("/ev");
        at.Add("\n");  // a function may have written text
    } else if (auto* result = std::get_if<Return>(&element.Is)) {
        if (!_inFunction) Tell(element.Line, "expected 'return' only in a function");
        at.Add("ev");
        // A return without a value leaves "void", so the caller finds one result either way.
        if (result->Value)
            Write(*result->Value, at);
        else
            at.Add("void");
        at.Add("/ev");
        at.Add("~ret");
        here.IsOpen = false;
    }
}

// Tunnels and threads come back, so the strand stays open after them; the other jumps close it.
void StoryWriter::Write(const Jump& jump, int line, Strand& here) {
    OutputContainer& at = *here.At;
    if (_inFunction) Tell(line, "expected no jumps in a function");
    bool comesBack = jump.Is == Jump::Kind::Tunnel || jump.Is == Jump::Kind::Thread;
    if (!comesBack) here.IsOpen = false;
    if (jump.Is == Jump::Kind::Leave) {
        WriteArguments(jump.To, jump.Arguments, line, at);
        // The runtime expects a value on the stack at "->->": the place to go on to, or "void" to
        // return to where the tunnel was entered.
        at.Add("ev");
        if (jump.To.empty())
            at.Add("void");
        else
            AddLinkTo(jump.To, "^->", line, at);
        at.Add("/ev");
        at.Add("->->");
        return;
    }
    // These two are commands, not places, so they are handled before any name is looked up.
    if (jump.To == "END" || jump.To == "DONE") {
        if (comesBack) Tell(line, "expected the name of a knot instead of '" + jump.To + "'");
        at.Add(jump.To == "END" ? "end" : "done");
        return;
    }
    WriteArguments(jump.To, jump.Arguments, line, at);
    // Applies to the next jump the runtime meets, so it stands directly before it, behind the
    // arguments.
    if (jump.Is == Jump::Kind::Thread) at.Add("thread");
    const char* key = jump.Is == Jump::Kind::Tunnel ? "->t->" : "->";
    // The variable's place is known only while the story runs, so there is no link to close.
    if (IsVariable(jump.To))
        at.Add({{key, jump.To}, {"var", true}});
    else
        AddLinkTo(jump.To, key, line, at);
}

// A value to compare is calculated once and stays on the stack, where each branch compares a copy
// of it.
void StoryWriter::Write(const Condition& condition, Strand& here, Strands& loose) {
    OutputContainer& fork = here.At->AddInner(0);
    if (condition.Value) {
        fork.Add("ev");
        Write(*condition.Value, fork);
        fork.Add("/ev");
    }
    std::vector<Case> cases;
    for (const auto& branch : condition.Branches)
        cases.push_back({branch.When ? &*branch.When : nullptr, &branch.Body, {}});
    WriteCases(cases, condition.Value.has_value(), fork, here, loose);
}

// Turns the number of earlier visits into the number of a text, then picks that text as a
// condition would. With three texts, Stopping takes the smaller of visit and 2 (0, 1, 2, 2), Cycle
// takes visit % 3 (0, 1, 2, 0), and Once takes the smaller of visit and 3, where 3 matches no text
// and shows nothing.
void StoryWriter::Write(const Alternatives& alternatives, Strand& here, Strands& loose) {
    using Order = Alternatives::Order;
    const auto& texts = alternatives.Texts;
    int count = static_cast<int>(texts.size());
    OutputContainer& fork = here.At->AddInner(CountedPart);

    std::vector<Expression> numbers;
    // One more than there are texts, because ShuffleOnce compares with `count` itself. The list is
    // complete before the cases point into it, so those pointers stay valid.
    for (int i = 0; i <= count; i++)
        numbers.push_back({Expression::Kind::Value, 0, i});
    std::vector<Case> cases;
    int shuffled = count;
    const char* command = "MIN";
    static const TreeFlow nothing;
    switch (alternatives.Is) {
        case Order::Stopping:
            shuffled = count - 1;
            break;
        case Order::Once:
            break;
        case Order::Cycle:
            command = "%";
            break;
        case Order::Shuffle:
            command = "seq";
            break;
        case Order::ShuffleStopping:
            shuffled = count - 1;
            [[fallthrough]];
        case Order::ShuffleOnce:
            // The case for when shuffling is over comes first. With three texts, ShuffleStopping
            // shuffles two: visits 0 and 1 pass this case and reach "seq", which picks 0 or 1, and
            // from visit 2 on the last text is shown. ShuffleOnce shuffles all three and then
            // shows nothing.
            cases.push_back(
                {&numbers[shuffled], shuffled < count ? &texts.back() : &nothing, {"ev", shuffled, "seq", "/ev"}});
            break;
    }
    for (const char* step : {"ev", "visit"})
        fork.Add(step);
    fork.Add(shuffled);
    fork.Add(command);
    fork.Add("/ev");
    // With ShuffleStopping, the last text already has its case above and must not be among the
    // shuffled ones.
    int rest = cases.empty() ? count : shuffled;
    for (int i = 0; i < rest; i++)
        cases.push_back({&numbers[i], &texts[i], {}});
    WriteCases(cases, true, fork, here, loose);
}

// Writes a test and a conditional jump for each case, with its body in a named container. A case
// without a condition goes straight into the fork, reached when no jump before it was taken, so it
// has to be the last. With `compare`, the value lies on the stack when the fork gets here.
void StoryWriter::WriteCases(const std::vector<Case>& cases, bool compare, OutputContainer& fork, Strand& here,
                             Strands& loose) {
    OutputContainer& at = *here.At;
    // Points to the "nop" added at the end. The fork is already in `at`, and everything in between
    // is written into the fork, so the size now is the index that the "nop" will have.
    OutputContainer::Link onward{"->", &at, at.Size()};
    bool hasElse = false, isOpen = false;
    for (const Case& one : cases) {
        OutputContainer* body = &fork;
        if (one.When) {
            fork.Add("ev");
            // The comparison uses up a copy, so that the value is still there for the next case.
            if (compare) fork.Add("du");
            Write(*one.When, fork);
            if (compare) fork.Add("==");
            fork.Add("/ev");
            body = &fork.AddNamed(0, fork.FreshName("b"));
            fork.AddLink({"->", body, -1, {{"c", true}}});
            // Reached only when the jump above wasn't taken; shuffled texts replace the visit
            // count by a shuffled number here.
            for (const Json& element : one.Behind)
                fork.Add(element);
        }
        hasElse |= !one.When;
        // The compared value is removed once on each path: in the chosen body, or behind the last
        // case when none matched.
        if (compare) body->Add("pop");
        size_t next = 0;
        // A body starts a weave of its own at depth 1, but its open ends go to the weave around
        // the braces, whose next gather joins them.
        Strand end = WriteWeave(*one.Body, next, 1, *body, loose);
        // Also after a body that offers answers, so that answers behind the braces are offered
        // along with them.
        if (end.IsOpen && one.When) body->AddLink(onward);
        isOpen |= end.IsOpen;
        here.Offers |= end.Offers;
    }
    if (!hasElse && compare) fork.Add("pop");
    // Without an "else", the story can pass by all the branches, so it goes on even if each of
    // them ends in a jump.
    here.IsOpen = isOpen || !hasElse;
    at.Add("nop");
}

// Leaves the whole flow on the stack as one text. Between "str" and "/str" the runtime collects
// output, which is why values inside open their own "ev". An empty flow still gives an empty text.
void StoryWriter::WriteText(const TreeFlow& flow, OutputContainer& at) {
    at.Add("str");
    if (flow.empty()) at.Add("^");
    Strand here{&at};
    Strands none;
    for (const TreeElement& part : flow) {
        if (std::holds_alternative<Jump>(part.Is))
            Tell(part.Line, "expected no jump inside an answer or a text");
        else
            Write(part, here, none);
    }
    at.Add("/str");
}

// ---- expressions ----

void StoryWriter::Write(const Expression& value, OutputContainer& at) {
    // Pushes one value, operands before their operator: a + 2 becomes a, 2, "+". The caller must
    // have opened "ev".
    switch (value.Is) {
        case Expression::Kind::Value:
            return at.Add(value.Value);
        case Expression::Kind::Text:
            return WriteText(value.Text, at);
        case Expression::Kind::Name:
            return WriteName(value, at);
        case Expression::Kind::Target:
            return AddLinkTo(value.Name, "^->", value.Line, at);
        case Expression::Kind::List:
            return WriteList(value, at);
        case Expression::Kind::Call:
            return WriteCall(value, at);
        case Expression::Kind::Operator:
            for (const Expression& input : value.Inputs)
                Write(input, at);
            return at.Add(value.Name);
    }
}

// The first match counts: a local hides a constant, which hides a variable, then an item of a
// list. Any other name is taken for a place and gives its number of visits; if there is none,
// CloseLinks reports it.
void StoryWriter::WriteName(const Expression& value, OutputContainer& at) {
    if (IsLocal(value.Name) || value.Name.starts_with(KeptTextMark)) return at.Add({{"VAR?", value.Name}});
    if (auto constant = _tree.Constants.find(value.Name); constant != _tree.Constants.end()) {
        // A constant is written out wherever it is used. If A uses B and B uses A, the second A is
        // found open and reported instead of going round forever. It is taken out again
        // afterwards, so that A + A is fine.
        if (!_openConstants.insert(value.Name).second)
            return Tell(value.Line, "constant '" + value.Name + "' is worked out from itself");
        Write(constant->second, at);
        _openConstants.erase(value.Name);
        return;
    }
    if (_variables.count(value.Name)) return at.Add({{"VAR?", value.Name}});
    if (FindItem(value.Name)) return WriteList({Expression::Kind::List, value.Line, nullptr, "", {value}}, at);
    AddLinkTo(value.Name, "CNT?", value.Line, at);
}

void StoryWriter::WriteList(const Expression& value, OutputContainer& at) {
    Json items = Json::object();
    for (const Expression& input : value.Inputs) {
        auto item = input.Is == Expression::Kind::Name ? FindItem(input.Name) : std::nullopt;
        if (item)
            items[item->first] = item->second;
        else
            Tell(input.Line,
                 "expected the item of a list" + (input.Name.empty() ? "" : ": unknown item '" + input.Name + "'"));
    }
    Json list = Json::object();
    list["list"] = items;
    // An empty list has no item that shows where it belongs, so the name of its list is kept with
    // it.
    if (items.empty() && !value.Name.empty()) list["origins"] = Json::array({value.Name});
    at.Add(std::move(list));
}

// Looks for commands, then lists, then functions of the story, then those of the program. A wrong
// number of values is reported, but the call is still written, so mistakes inside the values are
// found too.
void StoryWriter::WriteCall(const Expression& call, OutputContainer& at) {
    auto expectInputs = [&](size_t count) {
        if (call.Inputs.size() == count) return;
        Tell(call.Line, "'" + call.Name + "' expected " + std::to_string(count) + " values, found " +
                            std::to_string(call.Inputs.size()));
    };
    auto writeInputs = [&] {
        for (const Expression& input : call.Inputs)
            Write(input, at);
    };

    if (auto command = Commands.find(call.Name); command != Commands.end()) {
        expectInputs(command->second.Inputs);
        bool countsTurns =
            call.Name == "TURNS_SINCE" && !call.Inputs.empty() && call.Inputs[0].Is == Expression::Kind::Target;
        // Turns are counted only for places flagged for it, and CloseLinks sets that flag once the
        // target is known. Any other input is written as an ordinary value.
        if (countsTurns)
            AddLinkTo(call.Inputs[0].Name, "^->", call.Line, at, true);
        else
            writeInputs();
        return at.Add(std::string(command->second.Name));
    }
    auto isCalled = [&](const auto& list) { return list.first == call.Name; };
    // The name of a list works as a function from number to item: Colour(2) becomes "^Colour", 2,
    // "listInt".
    if (std::any_of(_tree.Lists.begin(), _tree.Lists.end(), isCalled)) {
        expectInputs(1);
        at.Add("^" + call.Name);
        writeInputs();
        return at.Add("listInt");
    }
    const StoryPlace* place = FindPlace(call.Name);
    if (place && place->IsFunction) {
        expectInputs(place->Parameters.size());
        for (size_t i = 0; i < call.Inputs.size(); i++) {
            // There may be more inputs than parameters, as the count was merely reported above.
            // For a reference, the variable itself is passed instead of its value, so the function
            // can change it.
            bool isReference = i < place->Parameters.size() && place->Parameters[i].IsReference;
            if (!isReference)
                Write(call.Inputs[i], at);
            else if (!IsVariable(call.Inputs[i].Name))
                Tell(call.Line, "expected a variable for '" + place->Parameters[i].Name + "'");
            else
                at.Add({{"^var", call.Inputs[i].Name}, {"ci", -1}});
        }
        return AddLinkTo(call.Name, "f()", call.Line, at);
    }
    if (auto external = _tree.Externals.find(call.Name); external != _tree.Externals.end()) {
        expectInputs(external->second);
        writeInputs();
        return at.Add({{"x()", call.Name}, {"exArgs", external->second}});
    }
    Tell(call.Line, "unknown function '" + call.Name + "'");
}

// Pushes the arguments in order; WritePlace takes them off in reverse. If no place has this name,
// the count can't be checked: it is a variable, or CloseLinks reports it.
void StoryWriter::WriteArguments(const std::string& to, const std::vector<Expression>& arguments, int line,
                                 OutputContainer& at) {
    const StoryPlace* place = FindPlace(to);
    if (place && place->IsFunction) Tell(line, "'" + to + "' is a function: expected '~ " + to + "()'");
    if (place && place->Parameters.size() != arguments.size())
        Tell(line, "'" + to + "' expected " + std::to_string(place->Parameters.size()) + " values, found " +
                       std::to_string(arguments.size()));
    if (arguments.empty()) return;
    at.Add("ev");
    for (const Expression& argument : arguments)
        Write(argument, at);
    at.Add("/ev");
}

// ---- names ----

void StoryWriter::AddLinkTo(const std::string& name, std::string key, int line, OutputContainer& at, bool countsTurns) {
    // The link's address is kept until CloseLinks, so a container must not move its links as it
    // grows. The scopes are stored now, because the current scope will have changed by then.
    OutputContainer::Link& link = at.AddLink({std::move(key)});
    _openLinks.push_back({&link, name, Scopes(), line, countsTurns});
}

void StoryWriter::CloseLinks() {
    for (const OpenLink& open : _openLinks) {
        // The innermost match wins: "door" in the stitch "cave.hall" is looked for as
        // "cave.hall.door", then "cave.door", then "door".
        for (const std::string& scope : open.Scopes) {
            auto target = _targets.find(Inside(scope, open.Name));
            if (target == _targets.end()) continue;
            open.Link->To = target->second;
            if (open.CountsTurns) target->second->SetFlag(OutputContainer::CountsTurns);
            break;
        }
        if (open.Link->To) continue;
        bool isRead = open.Link->Key == "CNT?";
        Tell(open.Line, (isRead ? "unknown variable or place '" : "unknown place '") + open.Name + "'");
    }
}

// Makes a labelled answer or gather a target. Places are checked as well as targets, because a
// stitch of the same name may not have been written yet.
void StoryWriter::Register(const std::string& label, OutputContainer& container, int line) {
    if (label.empty()) return;
    std::string name = Inside(_scope, label);
    if (_places.count(name) || !_targets.emplace(name, &container).second) Tell(line, "'" + label + "' stands twice");
    if (IsVariable(label)) Tell(line, "'" + label + "' is a variable already");
}

/// From the innermost to the outermost: the stitch, its knot, the whole story.
std::vector<std::string> StoryWriter::Scopes() const {
    std::vector<std::string> scopes = {_scope};
    if (size_t dot = _scope.find('.'); dot != std::string::npos) scopes.push_back(_scope.substr(0, dot));
    if (!_scope.empty()) scopes.emplace_back();
    return scopes;
}

// Asks the collected names, so it also finds places that are yet to be written. Labels of answers
// and gathers aren't among them and give null.
const StoryPlace* StoryWriter::FindPlace(const std::string& name) const {
    for (const std::string& scope : Scopes())
        if (auto place = _places.find(Inside(scope, name)); place != _places.end()) return place->second;
    return nullptr;
}

// Takes "red" or "Colour.red" and gives the full name with its number. If two lists have a "red",
// the short name means the one declared first.
std::optional<std::pair<std::string, int>> StoryWriter::FindItem(const std::string& name) const {
    for (const auto& [list, content] : _tree.Lists)
        for (const auto& [item, value] : content.Items)
            if (name == item || name == list + "." + item) return {{list + "." + item, value}};
    return {};
}

}  // namespace Compiler

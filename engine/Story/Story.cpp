/*
 * Interprets a parsed story: Continue runs elements through Step until a line is complete, and
 * Choose, Jump or LoadState sets where the next run begins. Step takes the element at the top
 * frame of the newest thread and hands it to the matching Do, which writes to `_output`, works on
 * the values in `_state.Flow` or moves the flow through GoTo. An element that doesn't set
 * `_hasMoved` is followed by Advance, which also leaves ended functions and threads. Faulty
 * elements throw a StoryError, which Step turns into a report; Continue delivers the reports once
 * the line is done.
 */
#include "engine/Story/Story.h"

#include "engine/Core/Log.h"

#include <algorithm>
#include <fmt/format.h>

using namespace StoryElements;

namespace {

constexpr int MostSteps = 1'000'000;  // between two answers
constexpr size_t MostCalls = 500;     // open at the same time
constexpr size_t MostReports = 50;    // for one line

bool Encloses(const StoryContainer* container, const StoryContainer* inner) {
    while (inner && inner != container)
        inner = inner->Parent;
    return inner != nullptr;
}

// Moves to the next element, also out of containers that have ended. False at the end of the flow.
bool StepPast(StoryPosition& at) {
    // A container that has ended is left by going on from its own index in the parent: after index
    // 2 of a container with 3 elements, itself at index 4 of its parent, comes index 5 there. A
    // container with a negative index has no successor, so the flow ends and `at` stays as it was.
    for (StoryPosition next = at; next.In && next.Index >= 0; next = {next.In->Parent, next.In->Index}) {
        if (++next.Index >= static_cast<int>(next.In->Elements.size())) continue;
        at = next;
        return true;
    }
    return false;
}

}  // namespace

std::string_view NameOf(StoryErrorType type) {
    return type == StoryErrorType::Warning ? "Warning" : "Error";
}

Story::Story(std::string_view json) : _script(json), _state(_script) {
    RunDeclarations();
    // The flow starts at index 0, not -1, so Step doesn't count a visit of the root. An empty root
    // leaves the frame without a place, and the story can't continue from the start.
    if (!_script.Root().Elements.empty()) Frame().At = {&_script.Root(), 0};
}

void Story::RunDeclarations() {
    if (StoryPosition declarations = _script.Find("global decl")) {
        Frame().At = declarations;
        while (CanContinue())
            Step();
    }
    _state.Flow = StoryFlow();
    _state.KeepDeclared();
    _steps = 0;
}

void Story::AddErrorHandler(ErrorHandler handler) {
    _errorHandlers.push_back(std::move(handler));
}

// A line is complete only when the next one begins: until then glue can still join them. So the story runs on after the
// end of the line, and goes back there when it finds something that belongs to the next line.
const std::string& Story::Continue() {
    static const std::string Nothing;
    if (!CanContinue()) {
        Report(StoryErrorType::Error, "there is no next line: the story waits for an answer or has ended");
        DeliverReports();
        return Nothing;
    }

    // Frames that were open before this line hold measures of an older text. After the reset,
    // Return trims from the start of the new line, and a line end isn't compared with an outdated
    // count.
    for (StoryThread& thread : _state.Flow.Threads) {
        for (StoryFrame& frame : thread)
            frame.TextStart = 0, frame.WrittenBefore = -1;
    }
    _output.BeginLine();
    size_t reportsOfLine = 0;
    while (CanContinue()) {
        Step();
        // Beyond the step limit no fallback is taken, or a story stopped for running in circles
        // would be set going again.
        if (!CanContinue() && _steps <= MostSteps) TakeFallback();
        if (_output.IsNextLine()) {
            // Running ahead has met the next line, so the state goes back to the end of this one.
            // The reports made since then go too, because the next Continue runs the same elements
            // again and would repeat them.
            _state.Restore();
            _reports.erase(_reports.begin() + reportsOfLine, _reports.end());
            break;
        }
        if (!_output.IsLineEnded()) {
            if (_state.Remembers()) _state.Forget();
        } else if (!_state.Remembers()) {
            _state.Remember();
            _steps += static_cast<int>(_state.Flow.Size());  // it has to be copied for every line
            reportsOfLine = _reports.size();
        }
    }
    _state.Forget();
    _output.FinishLine();
    _state.Text = _output.Text();
    _state.Tags = _output.Tags();
    OfferChoices();
    for (const auto& [message, type] : _reports)
        _hasFailed |= type == StoryErrorType::Error;
    DeliverReports();
    return _state.Text;
}

void Story::OfferChoices() {
    _choices.clear();
    if (CanContinue()) return;
    // The index counts visible choices only: the offers A, fallback, B give A the index 0 and B
    // the index 1. Choose removes the fallbacks before it uses the index, so that 1 finds B there
    // as well.
    for (const StoryOffer& offer : _state.Flow.Offers) {
        if (offer.Point().IsFallback) continue;
        _choices.push_back({offer.Text, static_cast<int>(_choices.size()), PathOf(offer.Source), offer.Tags});
    }
}

bool Story::Choose(int index) {
    if (index < 0 || index >= static_cast<int>(_choices.size())) {
        Report(StoryErrorType::Error,
               fmt::format("there is no answer {}, only {} are offered", index, _choices.size()));
        DeliverReports();
        return false;
    }
    std::vector<StoryOffer>& offers = _state.Flow.Offers;
    std::erase_if(offers, [](const StoryOffer& offer) { return offer.Point().IsFallback; });
    _choices.clear();
    _steps = 0;
    ++_state.Turn;
    Take(std::move(offers[index]));
    return true;
}

bool Story::Jump(std::string_view path) {
    // The place is looked up first, so that an unknown path changes nothing. The new flow takes
    // over the dice alone, so random numbers go on instead of starting over.
    StoryPosition target = _script.Find(path);
    if (!target) return false;
    _state.Flow = StoryFlow{.Dice = _state.Flow.Dice};
    _choices.clear();
    _steps = 0;
    ++_state.Turn;
    GoTo(target, nullptr);
    return true;
}

bool Story::SetVariable(std::string_view name, std::string_view text) {
    int number = _script.FindName(name);
    if (number < 0 || !_state.Globals[number]) {
        Report(StoryErrorType::Warning, fmt::format("the story has no variable '{}'", name));
        DeliverReports();
        return false;
    }
    _state.Globals.Set(number, std::string(text));
    return true;
}

std::vector<std::string> Story::ChoicePaths() const {
    std::vector<std::string> paths;
    for (StoryPosition choice : _script.Choices())
        paths.push_back(PathOf(choice));
    return paths;
}

bool Story::LoadState(std::string_view json) try {
    _state.FromJson(json);
    _steps = 0;
    // `_choices` lies outside of the loaded state, so it is built again from the offers.
    OfferChoices();
    return true;
} catch (const StoryError& error) {
    Report(StoryErrorType::Error, error.what());
    DeliverReports();
    return false;
}

// --- Moving through the story

void Story::Step() {
    while (true) {
        StoryPosition& at = Frame().At;
        // A negative index marks a container that is reached but not entered yet. Entering it
        // counts the visit and goes to element 0; containers inside are opened the same way, until
        // an element is found that can be run.
        if (at.Index < 0) {
            _state.CountVisit(*at.In, true);
            at.Index = 0;
            if (at.In->Elements.empty()) return Advance();
        }
        auto* inner = std::get_if<const StoryContainer*>(&at.In->Elements[at.Index]);
        if (!inner) break;
        at = {*inner, -1};
    }

    _here = Frame().At;
    _hasMoved = false;
    // Continue doesn't reset the count, so a circle that writes line after line is caught as well.
    if (++_steps > MostSteps) {
        ReportHere(StoryErrorType::Error, "the story runs in circles and is stopped");
        return Stop();
    }
    try {
        std::visit([this](const auto& element) { Do(element); }, _here.In->Elements[_here.Index]);
    } catch (const StoryError& error) {
        ReportHere(StoryErrorType::Error, error.what());
    }
    if (!_hasMoved) Advance();
}

void Story::Advance() {
    std::vector<StoryThread>& threads = _state.Flow.Threads;
    // After Return the top frame is the caller's, still on its divert, so the next StepPast moves
    // beyond the call. A function that ends without a result leaves an empty value if its caller
    // is calculating, because the expression expects one. A tunnel isn't returned from here: its
    // thread ends, or the story stops if it is the last.
    while (!StepPast(Frame().At)) {
        if (Frame().How == Call::Function && Thread().size() > 1) {
            Return();
            if (Frame().IsCalculating) Push(std::monostate());
        } else if (threads.size() > 1) {
            threads.pop_back();
        } else {
            if (_state.Flow.Offers.empty()) ReportHere(StoryErrorType::Warning, "the story stops here without an end");
            return Stop();
        }
    }
}

void Story::GoTo(StoryPosition target, const StoryContainer* from) {
    // A jump from outside also visits the containers around the target, such as the knot of a stitch. The target itself
    // is counted when its first element is reached.
    bool isWhole = target.Index < 0;
    // Tells whether the container being counted is entered at its very start. With a target at
    // index 0 of A, A at index 0 of B and B at index 3 of C, it is true for A and B, but false for
    // C.
    bool isAtStart = (isWhole ? target.In->Index : target.Index) == 0;
    const StoryContainer* around = isWhole ? target.In->Parent : target.In;
    for (; around && !Encloses(around, from); around = around->Parent) {
        _state.CountVisit(*around, isAtStart);
        isAtStart = isAtStart && around->Index == 0;
    }
    Frame().At = target;
    _hasMoved = true;
}

void Story::Enter(Call how) {
    // No frame is opened here, so after the error Step goes past the divert. A function still
    // leaves a 0 for the expression that called it.
    if (Thread().size() >= MostCalls) {
        if (how == Call::Function) Push(0);
        throw StoryError("too many calls are open at the same time");
    }
    const StoryText& text = _output.Current();
    Thread().push_back({.How = how, .TextStart = text.Length(), .WrittenBefore = text.Written()});
}

void Story::Return() {
    if (Frame().How == Call::Function) _output.Current().TrimAfter(Frame().TextStart);
    Thread().pop_back();
}

void Story::ReturnFromTunnel() {
    StoryPosition onward;
    if (std::vector<StoryValue>& values = _state.Flow.Values; !values.empty()) {
        // A place on top of the values is where the tunnel leads onward, and an empty value says
        // that there is none. Either is popped before the check below, so that a misplaced '->->'
        // doesn't leave it to later elements.
        if (auto* place = std::get_if<StoryPosition>(&values.back())) onward = *place;
        if (onward || std::holds_alternative<std::monostate>(values.back())) values.pop_back();
    }
    if (Frame().How != Call::Tunnel) throw StoryError("'->->' stands outside of a tunnel");
    Return();
    if (onward) GoTo(onward, _here.In);
}

// The old thread stays on the divert that follows, and steps past it when the new one has ended.
void Story::StartThread() {
    std::vector<StoryThread>& threads = _state.Flow.Threads;
    if (threads.size() >= MostCalls) throw StoryError("too many threads are open at the same time");
    // Advance goes from this command to the divert, and `_hasMoved` keeps Step from going past
    // that too. The copy starts at the same divert and runs first, because the last thread in the
    // list is the active one.
    Advance();
    _hasMoved = true;
    if (CanContinue()) threads.push_back(StoryThread(threads.back()));
}

void Story::Stop() {
    Frame().At = {};
    _hasMoved = true;
}

// The offer comes by value, because clearing the offers would destroy one that still lies among
// them. Its thread, copied when the choice was offered, replaces all others and brings back the
// calls open at that time. GoTo must come last, since it moves the top frame of that thread.
void Story::Take(StoryOffer offer) {
    _state.Flow.Threads.assign(1, std::move(offer.Thread));
    _state.Flow.Offers.clear();
    _state.Flow.Values.clear();
    GoTo(offer.Point().Target, offer.Source.In);
}

void Story::TakeFallback() {
    const std::vector<StoryOffer>& offers = _state.Flow.Offers;
    bool isAlone = std::all_of(offers.begin(), offers.end(), [](auto& offer) { return offer.Point().IsFallback; });
    if (!offers.empty() && isAlone) Take(offers.front());
}

// --- Elements

void Story::Do(const Text& text) {
    if (Frame().IsCalculating) return Push(text.Words);
    _output.Write(text.Words);
}

void Story::Do(LineEnd) {
    // A function that has written nothing since it was entered doesn't end the caller's line, so a
    // call made only for its result leaves no break.
    bool isSilentFunction = Frame().How == Call::Function && _output.Current().Written() == Frame().WrittenBefore;
    if (!isSilentFunction) _output.EndLine();
}

void Story::Do(Glue) {
    _output.Glue();
}

void Story::Do(const Tag& tag) {
    _output.StartTag();
    // The tag belongs to the next line, so its words stay unwritten: Continue goes back and runs
    // this element again later.
    if (_output.IsNextLine()) return;
    _output.Write(tag.Words);
    _output.EndTag();
}

void Story::Do(const Constant& constant) {
    auto* variable = std::get_if<StoryReference>(&constant.Value);
    if (variable && variable->Depth < 0) return Push(_state.Refer(variable->Name));
    if (Frame().IsCalculating) Push(constant.Value);
}

void Story::Do(const Address& address) {
    PushAnswer([&]() -> StoryValue {
        if (!address.Target) throw StoryError(fmt::format("'{}' leads nowhere", address.Path));
        return address.Target;
    });
}

void Story::Do(const VisitsOf& visits) {
    PushAnswer([&] {
        if (!visits.Target) throw StoryError(fmt::format("'{}' leads nowhere", visits.Path));
        return _state.VisitsOf(visits.Target);
    });
}

void Story::Do(const Divert& divert) {
    if (divert.HasCondition && !IsTrue(Pop())) return;

    StoryPosition target = divert.Target;
    if (divert.Variable >= 0) {
        StoryValue value = _state.Read(divert.Variable);
        if (!std::holds_alternative<StoryPosition>(value)) {
            throw StoryError(
                fmt::format("the variable '{}' holds '{}', which is no place", divert.Path, ToText(value)));
        }
        target = std::get<StoryPosition>(value);
    }
    if (!target) {
        // The arguments were pushed for a target that can't take them. Left there, they would be
        // popped by later elements.
        for (int i = 0; i < divert.Arguments; ++i)
            Pop();
        if (divert.How == Call::Function) Push(0);
        throw StoryError(fmt::format("'{}' leads nowhere", divert.Path));
    }
    // Enter has to come first: GoTo moves the top frame, and the caller's own must stay on this
    // divert, from which the flow goes on after the return.
    if (divert.How != Call::None) Enter(divert.How);
    GoTo(target, _here.In);
}

void Story::Do(const ChoicePoint& point) {
    // The values come off in the reverse order of their pushing. All of them, and the tags, are
    // taken before the checks below, so that a choice that isn't offered leaves nothing behind.
    bool isOffered = !point.HasCondition || IsTrue(Pop());
    std::string choiceText = point.HasChoiceText ? ToText(Pop()) : "";
    std::string startText = point.HasStartText ? ToText(Pop()) : "";
    std::vector<std::string> tags = _output.TakeChoiceTags();
    if (!point.Target) throw StoryError(fmt::format("the choice leads to '{}', which is nowhere", point.Path));
    if (!isOffered || (point.OnlyOnce && _state.VisitsOf(point.Target) > 0)) return;
    _state.Flow.Offers.push_back({_here, StoryText::Clean(startText + choiceText), std::move(tags), Thread()});
}

void Story::Do(const Variable& variable) {
    PushAnswer([&] { return _state.Read(variable.Name); });
}

void Story::Do(const Assignment& assignment) {
    StoryValue value = Pop();
    if (assignment.IsNew) return _state.Declare(assignment.Name, std::move(value), assignment.IsGlobal);
    _state.Assign(assignment.Name, std::move(value));
}

void Story::Do(const Unknown& unknown) {
    throw StoryError(fmt::format("'{}' is unknown", unknown.Json));
}

void Story::Do(StoryOperator what) {
    PushAnswer([&] {
        // The right operand was pushed last: for 7 - 2, the 2 comes off first.
        StoryValue right = Pop();
        return TakesTwo(what) ? Calculate(what, Pop(), right) : Calculate(what, right);
    });
}

void Story::Do(Command command) {
    std::vector<StoryValue>& values = _state.Flow.Values;
    switch (command) {
        case Command::StartCalculating:
            Frame().IsCalculating = true;
            return;
        case Command::StopCalculating:
            Frame().IsCalculating = false;
            return;
        case Command::Print:
            if (!values.empty()) _output.Write(ToText(Pop()));
            return;
        case Command::Drop:
            Pop();
            return;
        case Command::Duplicate:
            Push(Pop()), Push(values.back());
            return;
        case Command::StartString:
            _output.StartString();
            // Inside a string, texts must go to the output instead of the values. EndString
            // switches calculating on again, because the finished string is itself a value of the
            // expression.
            Frame().IsCalculating = false;
            return;
        case Command::EndString:
            Push(_output.EndString());
            Frame().IsCalculating = true;
            return;
        case Command::StartTag:
            return _output.StartTag();
        case Command::EndTag:
            return _output.EndTag();
        case Command::Nothing:
            return;
        case Command::StartThread:
            return StartThread();
        case Command::ReturnFromTunnel:
            return ReturnFromTunnel();
        case Command::ReturnFromFunction:
            if (Frame().How != Call::Function) throw StoryError("'return' stands outside of a function");
            return Return();
        case Command::Done:
            // The last thread only stops, which keeps its offers for the reader to choose from.
            // With several, this one is removed and Step moves the older one past its divert.
            if (_state.Flow.Threads.size() == 1) return Stop();
            _state.Flow.Threads.pop_back();
            return;
        case Command::End:
            _state.Flow = StoryFlow{.Dice = _state.Flow.Dice};
            return Stop();
        default:
            return PushAnswer([&] { return Answer(command); });
    }
}

// --- Calculating

StoryValue Story::Answer(Command command) {
    switch (command) {
        case Command::CountChoices:
            return static_cast<int>(_state.Flow.Offers.size());
        case Command::CountTurns:
            return _state.Turn;
        case Command::TurnsSince:
            return _state.TurnsSince(PopPlace());
        case Command::VisitsOfTarget:
            return _state.VisitsOf(PopPlace());
        case Command::VisitsBefore:
            // Step has already counted the present visit on entering the container, so the first
            // run gives 0.
            return _state.VisitsOf({_here.In, -1}) - 1;
        case Command::Shuffle:
            return ShuffledIndex();
        case Command::Random: {
            // The span needs 64 bits: from -2147483648 to 2147483647 there are 4294967296 numbers,
            // more than an int holds. The upper bound was pushed last and is popped first.
            std::int64_t highest = ToInt(Pop());
            std::int64_t lowest = ToInt(Pop());
            if (highest < lowest) throw StoryError(fmt::format("no number lies between {} and {}", lowest, highest));
            return static_cast<int>(lowest + RollDice(_state.Flow.Dice, highest - lowest + 1));
        }
        case Command::SeedRandom:
            _state.Flow.Dice = static_cast<std::uint64_t>(ToInt(Pop()));
            return std::monostate();
        case Command::ItemFromNumber: {
            int value = ToInt(Pop());
            std::string name = ToText(Pop());
            const StoryListDefinition* list = _script.FindList(name);
            if (!list) throw StoryError(fmt::format("there is no list '{}'", name));
            return ItemWithValue(*list, value);
        }
        case Command::ItemsInRange: {
            StoryValue highest = Pop();
            StoryValue lowest = Pop();
            StoryValue list = Pop();
            if (!std::holds_alternative<StoryList>(list))
                throw StoryError(fmt::format("'{}' is no list", ToText(list)));
            return ItemsBetween(std::get<StoryList>(list), lowest, highest);
        }
        case Command::RandomItem: {
            StoryValue value = Pop();
            auto* list = std::get_if<StoryList>(&value);
            if (!list) throw StoryError(fmt::format("'{}' is no list", ToText(value)));
            if (list->Items.empty()) return value;
            const StoryListItem* item = list->Items[RollDice(_state.Flow.Dice, list->Items.size())];
            return StoryList{{item}, {item->Of}};
        }
        default:
            throw StoryError("this command gives no value");
    }
}

// The texts of a shuffle have a different order in every round, and each comes once.
int Story::ShuffledIndex() {
    int count = ToInt(Pop());
    int visit = std::max(ToInt(Pop()), 0);
    if (count < 1 || count > 1000) throw StoryError(fmt::format("{} texts can't be shuffled", count));

    std::vector<int> left(count);
    for (int i = 0; i < count; ++i)
        left[i] = i;
    // No order is stored: the seed made of the container's slot and the round yields the same
    // draws each time, and those of earlier visits are repeated to remove their texts. With 3
    // texts, visit 4 is in round 1, so one draw is removed and the second is the answer. The local
    // dice leave those of the story untouched.
    std::uint64_t dice = static_cast<std::uint64_t>(_here.In->VisitSlot) << 32 | static_cast<unsigned>(visit / count);
    for (int i = 0; i < visit % count; ++i)
        left.erase(left.begin() + RollDice(dice, left.size()));
    return left[RollDice(dice, left.size())];
}

StoryValue Story::Pop() {
    std::vector<StoryValue>& values = _state.Flow.Values;
    if (values.empty()) throw StoryError("a value is missing");
    StoryValue value = std::move(values.back());
    values.pop_back();
    return value;
}

StoryPosition Story::PopPlace() {
    StoryValue value = Pop();
    auto* place = std::get_if<StoryPosition>(&value);
    if (!place) throw StoryError(fmt::format("'{}' is no place", ToText(value)));
    return *place;
}

// After an error the value is empty, so that the story can go on.
template <class Work>
void Story::PushAnswer(Work&& work) try {
    // Exactly one value is pushed whether the work succeeds or fails, which keeps the elements
    // that follow in step. The error is thrown on, so that Step can report it with its place.
    Push(work());
} catch (const StoryError&) {
    Push(0);
    throw;
}

// --- Errors. They are reported when the line is finished, so that a handler may use the story.

void Story::Report(StoryErrorType type, std::string_view message) {
    if (_reports.size() < MostReports) _reports.emplace_back(message, type);
}

void Story::ReportHere(StoryErrorType type, std::string_view message) {
    Report(type, fmt::format("{}: {}", PathOf(_here), message));
}

void Story::DeliverReports() {
    // Both lists are detached before the first call. A handler may make the story report again or
    // add another handler, and neither disturbs these loops; a new handler gets its first reports
    // at the next delivery.
    auto reports = std::exchange(_reports, {});
    auto handlers = _errorHandlers;
    for (auto& [message, type] : reports) {
        for (const ErrorHandler& handler : handlers)
            handler(message, type);
        if (handlers.empty()) Log::Warning("Story", "{}", message);
    }
}

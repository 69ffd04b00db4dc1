/*
 * Checks when coroutine tasks and event listeners run, in which order, and what becomes of them
 * once an owner, a scope or a token ends. The tests move time by hand: a Completion, a stepped
 * clock or a finished worker makes a task ready, and Tasks::Run then resumes what was waiting.
 * Steps records strings in the order they come and Errors collects the error lines of the log, so
 * that whole sequences can be compared.
 */
#include "engine/Core/Clock.h"
#include "engine/Core/Event.h"
#include "engine/Core/Log.h"
#include "engine/Core/Task.h"

#include <gmock/gmock.h>

using testing::ElementsAre;

namespace {

struct Steps {
    std::vector<std::string> Seen;
    void operator()(std::string step) { Seen.push_back(std::move(step)); }
};

struct Errors {
    std::vector<std::string> Texts;
    // The listener captures this, so the object must stay in its place until the destructor
    // removes the listener. Texts is declared first and therefore exists before a line can arrive.
    int Number = Log::Listen([this](const LogLine& line) {
        if (line.Level == LogLevel::Error) Texts.push_back(line.Text);
    });
    ~Errors() { Log::Remove(Number); }
};

/// Records when its destructor runs.
struct Guard {
    Steps& Log;
    std::string Name;
    ~Guard() { Log("~" + Name); }
};

class Screen : public Referable {
public:
    explicit Screen(Steps& steps) : _steps(steps) {}
    ~Screen() override { _steps("freed"); }

    Task<> Load(Task<int> content) {
        const int value = co_await content;
        // This runs after the wait, when the screen may have lost its owner, so it asks HasLeft
        // before it says what happened.
        _steps(HasLeft() ? "left " + std::to_string(value) : "shown " + std::to_string(value));
    }

private:
    Steps& _steps;
};

Task<int> Twice(Task<int> number) {
    co_return 2 * co_await number;
}

}  // namespace

TEST(Task, RunsToItsFirstWaitAndGoesOnFromTheLoop) {
    Steps steps;
    Completion<int> number;
    const auto run = [](Steps& log, Task<int> awaited) -> Task<> {
        log("begun");
        log(std::to_string(co_await awaited));
    };
    // This task waits through Twice and needs one more resumption than the next one. That is why
    // 21 is logged before 42, although its task began later.
    run(steps, Twice(number.GetTask())).Forget();
    run(steps, number.GetTask()).Forget();
    EXPECT_TRUE(number.Complete(21));
    EXPECT_FALSE(number.Complete(1)) << "only the first result counts";
    // Completing only makes the tasks ready. Nothing after the wait runs before Tasks::Run.
    EXPECT_THAT(steps.Seen, ElementsAre("begun", "begun"));
    Tasks::Run();
    EXPECT_THAT(steps.Seen, ElementsAre("begun", "begun", "21", "42"));
}

TEST(Task, KeepsItsObjectsMemoryButNotItsLife) {
    Steps steps;
    Completion<int> content;
    auto screen = MakeOwn<Screen>(steps);
    const Ref<Screen> seen = screen.Get();
    screen->Load(content.GetTask()).Forget();
    // Dropping the owner empties weak references at once, but the destructor waits for the
    // suspended Load, which still uses members. Hence "left 5" comes before "freed".
    screen = {};
    EXPECT_FALSE(seen);
    EXPECT_THROW(seen->HasLeft(), Error);
    EXPECT_TRUE(steps.Seen.empty());
    content.Complete(5);
    Tasks::Run();
    EXPECT_THAT(steps.Seen, ElementsAre("left 5", "freed"));
}

TEST(Task, AScopeDropsItsTasksNewestFirst) {
    Steps steps;
    Completion<> never;
    const auto wait = [](Steps& log, std::string name, Task<> task) -> Task<> {
        // The guard lives in the coroutine's frame, so its entry tells when that frame is
        // destroyed.
        const Guard guard{log, name};
        co_await task;
        log(name + " went on");
    };
    {
        TaskScope scope;
        TaskScope::SetCurrent(&scope);
        wait(steps, "first", never.GetTask()).Forget();
        // The argument is evaluated first, so inner begins before second. Newest first therefore
        // means second, inner, first.
        wait(steps, "second", wait(steps, "inner", never.GetTask())).Forget();
        TaskScope::SetCurrent(nullptr);
        // With no current scope this task belongs to none, and it alone goes on after the scope
        // has ended.
        wait(steps, "outside", never.GetTask()).Forget();
        never.Complete();  // coroutines that could be resumed are dropped as well
        scope.End();
        EXPECT_THAT(steps.Seen, ElementsAre("~second", "~inner", "~first"));
    }
    Tasks::Run();
    EXPECT_THAT(steps.Seen, ElementsAre("~second", "~inner", "~first", "outside went on", "~outside"));
}

TEST(Task, ErrorsReachAllThatAwaitATaskAndElseTheLog) {
    Errors errors;
    const auto fail = [](Task<> after) -> Task<int> {
        co_await after;
        throw Error("no story");
        co_return 0;
    };
    {
        const Task<int> failing = fail(Tasks::NextFrame());
        const Task<int> first = Twice(failing);
        const Task<int> second = Twice(failing);
        Tasks::Run();
        EXPECT_THROW(first.Get(), Error);
        EXPECT_THROW(second.Get(), Error);
    }
    // The block has destroyed all three tasks by now, so a report made on their destruction would
    // show here too.
    EXPECT_TRUE(errors.Texts.empty());

    fail(Tasks::NextFrame()).Forget();
    CancellationSource source;
    // A cancelled delay that nobody awaits must stay out of the log, which is why one text is
    // expected below and not two.
    Tasks::Delay(1, source.Token()).Forget();
    source.Cancel();
    Tasks::Run();
    EXPECT_THAT(errors.Texts, ElementsAre("a task that was not awaited failed: no story"));
}

TEST(Task, DelaysFollowTheClockThatIsStepped) {
    Clock::Hold(Date::Of(2026, 3, 5, 9, 30, 0, 0, DateKind::Utc));
    const Task<> late = Tasks::Delay(2);
    const Task<> early = Tasks::Delay(1);
    const auto any = Tasks::WhenAny(std::vector{late, early});
    Tasks::Run();
    EXPECT_FALSE(early.IsDone());
    // The held clock stands at 1.5 seconds now, past the delay of 1 but not that of 2; the next
    // step brings it to 2.5.
    Clock::Step(1.5);
    Tasks::Run();
    EXPECT_TRUE(early.IsDone());
    EXPECT_FALSE(late.IsDone());
    // WhenAny gives the position in the list, and early is the second entry.
    EXPECT_EQ(any.Get(), 1u);
    Clock::Step(1);
    Tasks::Run();
    EXPECT_TRUE(late.IsDone());
    Clock::Release();
}

TEST(Task, WorkIsOutsideUntilTheTasksThatWaitedForItHaveGoneOn) {
    const Task<std::string> both = Tasks::Start([]() -> Task<std::string> {
        const std::string first = co_await Tasks::OnWorker([] { return std::string("read, "); });
        co_return first + co_await Tasks::OnWorker([] { return std::string("written"); });
    });
    for (int answers = 0; answers < 2; ++answers) {
        // The worker has finished, but its answer counts as outside work until Run resumes the
        // coroutine. The first Run also starts the second piece of work, so both rounds look
        // alike.
        Tasks::FinishOnWorkers();
        EXPECT_TRUE(Tasks::OutsideWork::IsAny());
        EXPECT_FALSE(both.IsDone());
        Tasks::Run();
    }
    EXPECT_FALSE(Tasks::OutsideWork::IsAny());
    EXPECT_EQ(both.Get(), "read, written");
}

namespace {

class Counter : public Referable {
public:
    explicit Counter(Steps& steps, std::string name) : _steps(steps), _name(std::move(name)) {}
    void Count(int by) { _steps(_name + std::to_string(by)); }

private:
    Steps& _steps;
    std::string _name;
};

}  // namespace

TEST(Event, CallsInOrderFromASnapshotWithoutRemovedListeners) {
    Steps steps;
    Errors errors;
    Event<int> event;
    auto first = MakeOwn<Counter>(steps, "a");
    auto second = MakeOwn<Counter>(steps, "b");
    auto third = MakeOwn<Counter>(steps, "c");
    event.Add(first.Get(), &Counter::Count);
    // During the first call this listener removes third, adds another listener, destroys second
    // and throws. None of the later ones may run then, and the added one has to wait for the next
    // call.
    event.Add(first.Get(), [&](int) {
        event.Remove(third.Get(), &Counter::Count);
        event.Add(first.Get(), [&](int) { steps("new"); });
        second = {};
        throw Error("oops");
    });
    event.Add(second.Get(), &Counter::Count);
    event.Add(third.Get(), &Counter::Count);

    event(1);
    EXPECT_THAT(steps.Seen, ElementsAre("a1"));
    EXPECT_THAT(errors.Texts, ElementsAre("a listener failed: oops"));
    steps.Seen.clear();
    event(2);
    // The second call adds one more listener, which again is not called at once, so "new" appears
    // a single time.
    EXPECT_THAT(steps.Seen, ElementsAre("a2", "new"));
    // The listeners still there were all added for first, so they go with it.
    first = {};
    EXPECT_FALSE(event.HasListeners());
}

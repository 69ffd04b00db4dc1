#pragma once

#include "engine/Core/Ref.h"

#include <coroutine>
#include <functional>
#include <memory>
#include <optional>
#include <variant>
#include <vector>

/// Thrown by cancelled work. It isn't logged when a task that isn't awaited ends with it.
class Cancelled : public Error {
public:
    Cancelled() : Error("cancelled") {}
};

template <class T = void>
class Task;

/// What the tasks are made of.
namespace TaskParts {

/// A link of a circular list. It takes itself out when it is destroyed.
struct Link {
    Link* Before = this;
    Link* After = this;

    Link() = default;
    Link(const Link&) = delete;
    Link& operator=(const Link&) = delete;
    ~Link() { Unlink(); }

    bool IsAlone() const { return After == this; }
    void Unlink() {
        Before->After = After;
        After->Before = Before;
        Before = After = this;
    }
    /// Joins a list as its last link.
    void JoinEnd(Link& ring) {
        Unlink();
        Before = ring.Before;
        After = &ring;
        ring.Before->After = this;
        ring.Before = this;
    }
};

/// A suspended coroutine that waits for something. It is stored in the coroutine's own frame, so it leaves every list
/// before the frame is freed.
struct Waiter : Link {
    std::coroutine_handle<> Frame;
};

struct StateBase {
    Link Waiters;
    std::exception_ptr Failure;
    bool IsDone = false;
    bool IsSeen = false;  ///< the failure was read

    StateBase() = default;
    StateBase(const StateBase&) = delete;
    ~StateBase();
    /// The frame loop soon resumes the coroutines that wait for it.
    void Finish();
};

template <class T>
struct State : StateBase {
    std::optional<std::conditional_t<std::is_void_v<T>, std::monostate, T>> Value;
};

/// One running coroutine, known to the scope in which it began.
struct FrameLink : Link {
    std::coroutine_handle<> Frame;
};

struct PromiseBase {
    FrameLink Running;
    Keeper Kept;

    PromiseBase() = default;
    template <class First, class... Rest>
    explicit PromiseBase(First& first, Rest&...) {
        if constexpr (std::derived_from<std::remove_cv_t<First>, Referable>) Kept = Keeper(&first);
    }
    void Begin(std::coroutine_handle<> frame);
    std::suspend_never initial_suspend() noexcept { return {}; }
};

template <class T>
struct Promise;

template <class T>
struct Awaiter : Waiter {
    std::shared_ptr<State<T>> Awaited;

    explicit Awaiter(std::shared_ptr<State<T>> awaited) : Awaited(std::move(awaited)) {}
    bool await_ready() const { return Awaited->IsDone; }
    void await_suspend(std::coroutine_handle<> frame) {
        Frame = frame;
        JoinEnd(Awaited->Waiters);
    }
    T await_resume() {
        if (Awaited->Failure) {
            Awaited->IsSeen = true;
            std::rethrow_exception(Awaited->Failure);
        }
        if constexpr (!std::is_void_v<T>) {
            if constexpr (std::copy_constructible<T>) {
                return *Awaited->Value;
            } else {
                return std::move(*Awaited->Value);
            }
        }
    }
};

}  // namespace TaskParts

/// Work that takes its time: a coroutine on the main thread.
///
///     Task<> ChatScreen::Open() {
///         _story = co_await _content->LoadStory(_character);   // this screen's memory stays while the task runs
///         if (HasLeft()) co_return;
///         Show();
///     }
///
/// It runs at once up to its first wait. A coroutine that awaits it is resumed by the frame loop, never inside the call
/// that completed it. A finished task keeps its value or its error for all callers. It belongs to the scene in which it
/// began, and is dropped with it. A lambda that captures something must be started with `Tasks::Start`.
template <class T>
class [[nodiscard]] Task {
public:
    using promise_type = TaskParts::Promise<T>;

    Task() = default;
    explicit Task(std::shared_ptr<TaskParts::State<T>> state) : _state(std::move(state)) {}

    bool IsDone() const { return _state && _state->IsDone; }
    bool HasFailed() const { return IsDone() && _state->Failure; }
    explicit operator bool() const { return _state != nullptr; }
    /// The value of a finished task; raises its error.
    T Get() const {
        if (!IsDone()) throw Error("a task was asked for its value before it had one");
        return TaskParts::Awaiter<T>(_state).await_resume();
    }
    /// For a task that isn't awaited; an error is logged.
    void Forget() {}

    auto operator co_await() const {
        if (!_state) throw Error("nothing was awaited");
        return TaskParts::Awaiter<T>(_state);
    }

private:
    std::shared_ptr<TaskParts::State<T>> _state;
};

/// A task that is completed by hand. Only the first result counts.
template <class T = void>
class Completion {
public:
    Completion() : _state(std::make_shared<TaskParts::State<T>>()) {}

    Task<T> GetTask() const { return Task<T>(_state); }
    bool IsDone() const { return _state->IsDone; }
    template <class... Args>
    bool Complete(Args&&... args) {
        if (_state->IsDone) return false;
        _state->Value.emplace(std::forward<Args>(args)...);
        _state->Finish();
        return true;
    }
    bool Fail(std::exception_ptr error) {
        if (_state->IsDone) return false;
        _state->Failure = std::move(error);
        _state->Finish();
        return true;
    }

private:
    std::shared_ptr<TaskParts::State<T>> _state;
};

/// Tells running work that its result isn't needed any more. Cancelling runs the callbacks at once, in their order.
class CancellationToken {
public:
    /// One that is never cancelled.
    CancellationToken() = default;

    bool IsCancelled() const { return _shared && _shared->IsCancelled; }
    void ThrowIfCancelled() const {
        if (IsCancelled()) throw Cancelled();
    }
    /// Calls back at once when it is cancelled already. The returned number removes the callback.
    int OnCancel(std::function<void()> call) const;
    void Remove(int number) const;

private:
    friend class CancellationSource;
    struct Shared {
        bool IsCancelled = false;
        int LastNumber = 0;
        std::vector<std::pair<int, std::function<void()>>> Calls;
    };
    std::shared_ptr<Shared> _shared;
};

class CancellationSource {
public:
    CancellationSource() { _token._shared = std::make_shared<CancellationToken::Shared>(); }
    const CancellationToken& Token() const { return _token; }
    void Cancel();

private:
    CancellationToken _token;
};

/// Everything that began while this scope was the current one ends with it.
class TaskScope {
public:
    TaskScope() = default;
    ~TaskScope() { End(); }

    /// Drops the tasks, from the newest to the oldest. None of them is ever resumed. Not from inside a task.
    void End();
    bool IsEmpty() const { return _frames.IsAlone(); }

    static TaskScope& Current();
    /// Null goes back to the scope of the whole process.
    static void SetCurrent(TaskScope* scope);

private:
    friend struct TaskParts::PromiseBase;
    TaskParts::Link _frames;
};

namespace Tasks {

/// Goes on in the next frame.
Task<> NextFrame();
/// Goes on after this time; a cancelled wait raises `Cancelled`.
Task<> Delay(double seconds, CancellationToken token = {});
/// Runs on the main thread, in one of the next frames. May be called from every thread.
void Post(std::function<void()> call);
/// Runs on another thread; what it returns comes back to the main one.
template <class Work>
auto OnWorker(Work work) -> Task<decltype(work())>;
/// Starts a lambda whose captures must live as long as it runs.
template <class Work>
auto Start(Work work) -> decltype(work()) {
    co_return co_await work();
}

/// The number of the first one that is finished, in the order of the list.
template <class T>
Task<std::size_t> WhenAny(std::vector<Task<T>> tasks);
/// Raises the first error once all are finished.
template <class T>
Task<> WhenAll(std::vector<Task<T>> tasks);

/// Held while an answer from outside the program is expected soon: a file, a server. A clock that is stepped by hand
/// waits for it. The call that posts the answer holds it too: until `Run` has made that call, the answer isn't there.
class OutsideWork {
public:
    OutsideWork();
    ~OutsideWork();
    OutsideWork(const OutsideWork&) = delete;
    OutsideWork& operator=(const OutsideWork&) = delete;
    static bool IsAny();
};

/// Called by the frame loop: runs posted calls, due delays, and coroutines that can be resumed.
void Run();
/// Whether anything can be resumed right now.
bool HasReady();

/// Used by `OnWorker`.
void RunOnWorker(std::function<void()> work);
/// For tests: blocks until all work that was given to other threads is done. No task goes on meanwhile.
void FinishOnWorkers();

}  // namespace Tasks

// ---------------------------------------------------------------------------------------------------------------------

template <class T>
struct TaskParts::Promise : PromiseBase {
    std::shared_ptr<State<T>> Result = std::make_shared<State<T>>();

    using PromiseBase::PromiseBase;
    Task<T> get_return_object() {
        Begin(std::coroutine_handle<Promise>::from_promise(*this));
        return Task<T>(Result);
    }
    template <class Value>
    void return_value(Value&& value) {
        Result->Value.emplace(std::forward<Value>(value));
    }
    void unhandled_exception() { Result->Failure = std::current_exception(); }
    std::suspend_never final_suspend() noexcept {
        Result->Finish();
        return {};
    }
};

template <>
struct TaskParts::Promise<void> : PromiseBase {
    std::shared_ptr<State<void>> Result = std::make_shared<State<void>>();

    using PromiseBase::PromiseBase;
    Task<void> get_return_object() {
        Begin(std::coroutine_handle<Promise>::from_promise(*this));
        return Task<void>(Result);
    }
    void return_void() { Result->Value.emplace(); }
    void unhandled_exception() { Result->Failure = std::current_exception(); }
    std::suspend_never final_suspend() noexcept {
        Result->Finish();
        return {};
    }
};

template <class Work>
auto Tasks::OnWorker(Work work) -> Task<decltype(work())> {
    using T = decltype(work());
    Completion<T> completion;
    // The completion itself stays on the main thread: only a number of uses is shared with the worker.
    auto shared = std::make_shared<Completion<T>>(completion);
    RunOnWorker([shared, work = std::move(work), outside = std::make_shared<OutsideWork>()]() mutable {
        std::function<void()> finish;
        try {
            if constexpr (std::is_void_v<T>) {
                work();
                finish = [shared] { shared->Complete(); };
            } else {
                auto value = std::make_shared<T>(work());
                finish = [shared, value] { shared->Complete(std::move(*value)); };
            }
        } catch (...) {
            finish = [shared, error = std::current_exception()] { shared->Fail(error); };
        }
        shared.reset();
        Post([finish = std::move(finish), outside = std::move(outside)] { finish(); });
    });
    return completion.GetTask();
}

template <class T>
Task<std::size_t> Tasks::WhenAny(std::vector<Task<T>> tasks) {
    if (tasks.empty()) throw Error("there is no task to wait for");
    Completion<> first;
    const auto watch = [](Task<T> task, Completion<> finished) -> Task<> {
        try {
            co_await task;
        } catch (...) {
            // The error is raised where the caller reads that task.
        }
        finished.Complete();
    };
    for (const Task<T>& task : tasks)
        watch(task, first).Forget();
    co_await first.GetTask();
    for (std::size_t i = 0; i < tasks.size(); ++i)
        if (tasks[i].IsDone()) co_return i;
    throw Error("no task has finished");
}

template <class T>
Task<> Tasks::WhenAll(std::vector<Task<T>> tasks) {
    std::exception_ptr failure;
    for (const Task<T>& task : tasks) {
        try {
            co_await task;
        } catch (...) {
            if (!failure) failure = std::current_exception();
        }
    }
    if (failure) std::rethrow_exception(failure);
}

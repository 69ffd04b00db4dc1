/*
 * Schedules coroutines on the main thread. A finished task moves its waiters to the `Ready` ring
 * instead of resuming them, and `Tasks::Run` does the resuming after it has made the posted calls
 * and completed the waits for a frame or a time. Worker threads run plain functions and hand
 * results back through `Post`. The posted calls, the worker queue and the count of outside work
 * are guarded for use across threads; the rings, delays and scopes have no lock and belong to the
 * main thread.
 */
#include "engine/Core/Task.h"

#include "engine/Core/Alarm.h"
#include "engine/Core/Clock.h"

#include <condition_variable>
#include <deque>
#include <map>
#include <mutex>
#include <thread>

using namespace TaskParts;

namespace {

/// Coroutines that can be resumed.
Link& Ready() {
    static Link ready;
    return ready;
}

TaskScope& ProcessScope() {
    static TaskScope* const scope = new TaskScope;  // never destroyed: tasks may end after it
    return *scope;
}

TaskScope* currentScope = nullptr;

std::mutex postMutex;
/// Never destroyed: workers end with the process, and may post until then.
std::vector<std::function<void()>>& Posted() {
    static auto* const posted = new std::vector<std::function<void()>>;
    return *posted;
}

std::vector<Completion<>> nextFrame;
// Sorted by due time on the `Clock::Awake` scale, so the first entry is the next one due.
std::multimap<double, Completion<>> delays;

/// Two threads for files and pictures; they end with the process.
class Workers {
public:
    void Add(std::function<void()> work) {
        std::lock_guard lock(_mutex);
        if (_threads < 2) {
            ++_threads;
            std::thread([this] { Work(); }).detach();
        }
        _queue.push_back(std::move(work));
        ++_unfinished;
        _isMore.notify_one();
    }
    void Finish() {
        std::unique_lock lock(_mutex);
        _isFinished.wait(lock, [this] { return _unfinished == 0; });
    }

private:
    void Work() {
        for (;;) {
            std::function<void()> work;
            {
                std::unique_lock lock(_mutex);
                _isMore.wait(lock, [this] { return !_queue.empty(); });
                work = std::move(_queue.front());
                _queue.pop_front();
            }
            // Runs without the lock, so the other thread can take work meanwhile. An exception
            // leaving this call would end the process, so the work must catch its own.
            work();
            const std::lock_guard lock(_mutex);
            // Counted down after the work has run, so `Finish` also waits for work that has
            // already left the queue.
            if (--_unfinished == 0) _isFinished.notify_all();
        }
    }

    std::mutex _mutex;
    std::condition_variable _isMore;
    std::condition_variable _isFinished;
    std::deque<std::function<void()>> _queue;
    int _unfinished = 0;
    int _threads = 0;
};

Workers& TheWorkers() {
    static auto* const workers = new Workers;
    return *workers;
}

bool IsCancellation(const std::exception_ptr& error) {
    try {
        std::rethrow_exception(error);
    } catch (const Cancelled&) {
        return true;
    } catch (...) {
        return false;
    }
}

}  // namespace

StateBase::~StateBase() {
    // The last holder is gone, so nobody can read the error any more. Cancellation is an expected
    // end and stays silent.
    if (Failure && !IsSeen && !IsCancellation(Failure)) ReportEscaped("a task that was not awaited failed", Failure);
}

void StateBase::Finish() {
    IsDone = true;
    // Joining `Ready` takes a waiter out of this ring, which is what ends the loop. Their order is
    // kept.
    while (!Waiters.IsAlone())
        Waiters.After->JoinEnd(Ready());
}

void PromiseBase::Begin(std::coroutine_handle<> frame) {
    Running.Frame = frame;
    Running.JoinEnd(TaskScope::Current()._frames);
}

void TaskScope::End() {
    // Destroying a frame destroys the `FrameLink` in its promise, which unlinks itself, so the
    // loop moves on to the next older one. The frame must be suspended for that.
    while (!_frames.IsAlone())
        static_cast<FrameLink*>(_frames.Before)->Frame.destroy();
}

TaskScope& TaskScope::Current() {
    return currentScope ? *currentScope : ProcessScope();
}

void TaskScope::SetCurrent(TaskScope* scope) {
    currentScope = scope;
}

int CancellationToken::OnCancel(std::function<void()> call) const {
    // Zero means that nothing was registered. Real numbers start at 1, so passing zero to `Remove`
    // does no harm.
    if (!_shared) return 0;
    if (_shared->IsCancelled) {
        call();
        return 0;
    }
    _shared->Calls.emplace_back(++_shared->LastNumber, std::move(call));
    return _shared->LastNumber;
}

void CancellationToken::Remove(int number) const {
    if (_shared) std::erase_if(_shared->Calls, [number](const auto& call) { return call.first == number; });
}

void CancellationSource::Cancel() {
    // The copy keeps the state alive if a callback destroys this source.
    const auto shared = _token._shared;
    if (shared->IsCancelled) return;
    shared->IsCancelled = true;
    // The list is taken out first, so callbacks can call `Remove` without disturbing the loop.
    // With the flag already set, one they add runs at once.
    const auto calls = std::exchange(shared->Calls, {});
    for (const auto& [number, call] : calls)
        call();
}

Task<> Tasks::NextFrame() {
    Alarm::StayAwake();
    return nextFrame.emplace_back().GetTask();
}

Task<> Tasks::Delay(double seconds, CancellationToken token) {
    Completion<> due;
    delays.emplace(Clock::Awake() + seconds, due);
    Alarm::SetIn(seconds);
    const int number = token.OnCancel([due]() mutable { due.Fail(std::make_exception_ptr(Cancelled())); });
    // Cancelling makes this throw and skips `Remove`, but `Cancel` has already emptied the list.
    // The entry in `delays` stays until its time, when completing it again has no effect.
    co_await due.GetTask();
    token.Remove(number);
}

void Tasks::Post(std::function<void()> call) {
    {
        std::lock_guard lock(postMutex);
        Posted().push_back(std::move(call));
    }
    Alarm::Ring();
}

void Tasks::Run() {
    std::vector<std::function<void()>> calls;
    {
        std::lock_guard lock(postMutex);
        // The calls are made outside the lock, so they may post more; those wait for the next
        // `Run`.
        calls.swap(Posted());
    }
    for (auto& call : calls) {
        try {
            std::exchange(call, nullptr)();  // what the call holds ends before the tasks go on
        } catch (...) {
            ReportEscaped("a posted call failed");
        }
    }

    // Taking the list first means that a task resumed below which asks for `NextFrame` waits for
    // the next `Run`.
    for (Completion<>& frame : std::exchange(nextFrame, {}))
        frame.Complete();
    while (!delays.empty() && delays.begin()->first <= Clock::Awake()) {
        Completion<> due = delays.begin()->second;
        delays.erase(delays.begin());
        due.Complete();
    }
    if (!delays.empty()) Alarm::SetAt(delays.begin()->first);

    // Updates of the next frame may wait for what happens here.
    if (!calls.empty() || !Ready().IsAlone()) Alarm::StayAwake();
    while (!Ready().IsAlone()) {
        auto* waiter = static_cast<Waiter*>(Ready().After);
        // The waiter lives in the frame that is about to run and may be gone when `resume`
        // returns, so it is unlinked before. The loop also picks up waiters that become ready
        // meanwhile, so a chain of finished tasks unwinds in one `Run`.
        waiter->Unlink();
        waiter->Frame.resume();
    }
}

bool Tasks::HasReady() {
    std::lock_guard lock(postMutex);
    return !Posted().empty() || !Ready().IsAlone();
}

static std::atomic<int> outsideWork = 0;

Tasks::OutsideWork::OutsideWork() {
    ++outsideWork;
}
Tasks::OutsideWork::~OutsideWork() {
    --outsideWork;
}
bool Tasks::OutsideWork::IsAny() {
    return outsideWork > 0;
}

void Tasks::RunOnWorker(std::function<void()> work) {
    TheWorkers().Add(std::move(work));
}

void Tasks::FinishOnWorkers() {
    TheWorkers().Finish();
}

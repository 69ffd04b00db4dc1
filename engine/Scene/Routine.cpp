/*
 * Runs coroutines in steps spread over frames. A start puts the shared state in one list and runs
 * the coroutine up to its first co_await, which leaves a Wait in that state. Run then goes through
 * the list and resumes the routines whose wait is met. A routine that ends is only marked as over,
 * and Run drops the marked ones from the list after its pass.
 */
#include "engine/Scene/Routine.h"

#include "engine/Core/Alarm.h"
#include "engine/Core/Clock.h"

#include <algorithm>
#include <vector>

static std::vector<RoutineRef> running;

Wait Wait::Seconds(double seconds) {
    return {For::Time, Clock::Awake() + seconds, {}};
}

Routine Routine::promise_type::get_return_object() {
    Routine routine;
    routine._state = std::make_shared<RoutineState>();
    routine._state->_frame = std::coroutine_handle<promise_type>::from_promise(*this);
    State = routine._state.get();
    return routine;
}

std::suspend_always Routine::promise_type::final_suspend() noexcept {
    State->_isOver = true;
    return {};
}

void Routine::promise_type::unhandled_exception() {
    ReportEscaped("a routine failed");
}

RoutineState::~RoutineState() {
    if (_frame) _frame.destroy();
}

void RoutineState::Stop() {
    _isOver = true;
    // Code may stop the very routine it runs in. The frame must not be destroyed under it then, so
    // it is only marked, and Resume calls this again once control is back.
    if (!_isInside && _frame) std::exchange(_frame, {}).destroy();
}

void RoutineState::Resume() {
    Alarm::StayAwake();  // for its next step, and for code that waits for its end
    _isInside = true;
    _frame.resume();
    _isInside = false;
    if (_isOver) Stop();
}

bool RoutineState::IsDue(bool isEndOfFrame) const {
    if (isEndOfFrame || _wait.What == Wait::For::EndOfFrame) return isEndOfFrame && _wait.What == Wait::For::EndOfFrame;
    if (_wait.What == Wait::For::Time) return Clock::Awake() >= _wait.Due;
    // A wait for the next frame has no condition and is due at once.
    return !_wait.IsMet || _wait.IsMet();
}

RoutineRef Routines::Start(const Referable* host, Routine routine) {
    const RoutineRef state = routine._state;
    state->_host = host;
    running.push_back(state);
    state->Resume();
    return state;
}

void Routines::Stop(const RoutineRef& routine) {
    if (routine) routine->Stop();
}

void Routines::StopAllOf(const Referable* host) {
    // Without the check for _isOver the search would find the same routine for ever, as Stop
    // leaves it in the list.
    const auto isOne = [host](const RoutineRef& routine) { return !routine->_isOver && routine->_host == host; };
    // The end of one may stop others, so the search starts again.
    for (auto one = running.begin(); (one = std::ranges::find_if(running, isOne)) != running.end();)
        RoutineRef(*one)->Stop();
}

void Routines::StopAll() {
    for (const RoutineRef& routine : std::exchange(running, {}))
        routine->Stop();
}

void Routines::Run(bool isEndOfFrame) {
    // Routines that begin meanwhile are first run in the next frame.
    for (const RoutineRef& routine : std::vector(running)) {
        if (!routine->_host) routine->Stop();
        if (routine->_isOver) continue;
        if (isEndOfFrame && routine->_wait.What == Wait::For::Time) Alarm::SetAt(routine->_wait.Due);
        try {
            if (!routine->IsDue(isEndOfFrame)) continue;
        } catch (...) {
            ReportEscaped("a routine's condition failed");
            routine->Stop();
            continue;
        }
        routine->Resume();
    }
    std::erase_if(running, [](const RoutineRef& routine) { return routine->_isOver; });
}

#pragma once

#include "engine/Core/Ref.h"

#include <coroutine>
#include <functional>
#include <memory>

class Routine;

/// What a routine waits for.
struct Wait {
    enum class For { Frame, Time, EndOfFrame, Until };
    For What = For::Frame;
    double Due = 0;
    std::function<bool()> IsMet;

    static Wait Frame() { return {}; }
    static Wait Seconds(double seconds);
    /// The next end of a frame, after drawing.
    static Wait EndOfFrame() { return {For::EndOfFrame, 0, {}}; }
    /// Checked once a frame, from now on.
    static Wait Until(std::function<bool()> isMet) { return {For::Until, 0, std::move(isMet)}; }
};

/// One routine that runs, and whether it still does.
class RoutineState {
public:
    ~RoutineState();
    bool IsRunning() const { return !_isOver; }

private:
    friend class Routine;
    friend class Routines;
    void Stop();
    void Resume();
    bool IsDue(bool isEndOfFrame) const;

    std::coroutine_handle<> _frame;
    Wait _wait;
    Ref<const Referable> _host;
    bool _isOver = false;
    bool _isInside = false;
};
using RoutineRef = std::shared_ptr<RoutineState>;

/// Runs in steps over several frames, bound to a component. It ends for good when the component is destroyed or its
/// object is switched off; the component's own switch doesn't matter.
///
///     Routine Badge::Blink() {
///         for (;;) {
///             _light->SetEnabled(!_light->IsEnabled());
///             co_await Wait::Seconds(0.5);
///         }
///     }
///     Run(Blink());
class Routine {
public:
    struct promise_type {
        RoutineState* State = nullptr;
        Keeper Kept;

        promise_type() = default;
        template <class First, class... Rest>
        explicit promise_type(First& first, Rest&...) {
            if constexpr (std::derived_from<std::remove_cv_t<First>, Referable>) Kept = Keeper(&first);
        }
        Routine get_return_object();
        std::suspend_always initial_suspend() noexcept { return {}; }
        std::suspend_always final_suspend() noexcept;
        void return_void() {}
        void unhandled_exception();
        std::suspend_always await_transform(Wait wait) {
            State->_wait = std::move(wait);
            return {};
        }
        /// Waits for another running routine.
        std::suspend_always await_transform(RoutineRef other) {
            return await_transform(Wait::Until([other] { return !other->IsRunning(); }));
        }
    };

private:
    friend class Routines;
    RoutineRef _state;
};

/// All routines that run now.
class Routines {
public:
    static RoutineRef Start(const Referable* host, Routine routine);
    static void Stop(const RoutineRef& routine);
    static void StopAllOf(const Referable* host);
    static void StopAll();
    /// Called by the frame loop; routines that wait for the end of the frame are run separately.
    static void Run(bool isEndOfFrame);
};

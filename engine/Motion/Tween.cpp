/*
 * Moves values, calls and whole sequences along a timeline. Tweens::Run adds the frame time to
 * each listed tween through Seek, which works out the loops that were passed and lets Show read
 * the start value once, apply the time and make the calls. A Sequence is itself a tween, whose
 * Apply seeks its children, so these are taken out of the list. Calls may kill, restart or add
 * tweens at almost any point, which is why lists are copied and the state is checked again after
 * them.
 */
#include "engine/Motion/Tween.h"

#include <cmath>
#include <numbers>

/// Allows for rounding errors in sums of times.
static constexpr double Tolerance = 1e-9;

// Shares ownership, so a tween plays on when its maker keeps no reference. `_isListed` mirrors
// membership and must change along with it.
static std::vector<TweenRef> running;

static void CallAll(const std::vector<std::function<void()>>& calls) {
    // Works on a copy, as a call may add another to the same list. Each one is caught by itself,
    // so a failure doesn't stop the rest.
    for (const auto& call : std::vector(calls)) {
        Alarm::StayAwake();
        try {
            call();
        } catch (...) {
            ReportEscaped("a call of a tween failed");
        }
    }
}

TweenRef Tween::SetEase(Ease ease) {
    return _ease = ease, shared_from_this();
}
TweenRef Tween::SetDelay(double seconds) {
    return _delay = seconds, shared_from_this();
}
TweenRef Tween::SetLoops(int count, bool yoyo) {
    return _loops = count == 0 ? 1 : count, _isYoyo = yoyo, shared_from_this();
}
// The flag tells a tween that was never bound from one whose owner is gone; `_owner` is empty in
// both cases.
TweenRef Tween::BindTo(const Referable& owner) {
    return _owner = &owner, _isBound = true, shared_from_this();
}
TweenRef Tween::SetTarget(const Referable& target) {
    return _target = &target, shared_from_this();
}
TweenRef Tween::OnPlay(std::function<void()> call) {
    return _onPlay.push_back(std::move(call)), shared_from_this();
}
TweenRef Tween::OnStep(std::function<void()> call) {
    return _onStep.push_back(std::move(call)), shared_from_this();
}
TweenRef Tween::OnLoop(std::function<void()> call) {
    return _onLoop.push_back(std::move(call)), shared_from_this();
}
TweenRef Tween::OnComplete(std::function<void()> call) {
    return _onComplete.push_back(std::move(call)), shared_from_this();
}

// Keeps `_hasBegun`, so the start value isn't read again and OnPlay isn't called again. The new
// number in `_starts` tells a Seek that is still under way to stop.
void Tween::Restart() {
    ++_starts;
    _elapsed = 0;
    _shown = -1;
    _isPaused = false;
    if (std::exchange(_state, State::Running) != State::Running) Tweens::Start(shared_from_this());
}

void Tween::Kill(bool complete) {
    if (IsOver()) return;
    const bool canComplete = complete && (!_isBound || _owner);
    // Shows the end of the last loop, which for a yoyo of two loops is the start value. An endless
    // tween counts as one loop.
    if (canComplete) Show(std::max(_loops, 1) - 1, TimeInLoop(_shown), _duration);
    End(canComplete ? State::Completed : State::Killed);
}

void Tween::End(State state) {
    if (IsOver()) return;
    // Set before the calls, so that a Restart in one of them isn't overwritten.
    _state = state;
    if (state == State::Completed) CallAll(_onComplete);
}

float Tween::Progress() const {
    if (IsOver()) return 1;
    if (_duration <= 0 || _loops < 0) return 0;
    return Clamp01(static_cast<float>((_elapsed - _delay) / (_duration * _loops)));
}

// The end of the last loop still belongs to it: with two loops of 0.4, time 0.8 is loop 1 at 0.4,
// while an endless tween is in loop 2 at 0.
double Tween::LoopAt(double time) const {
    if (_duration <= 0 || time < 0) return 0;
    const double loop = std::floor(time / _duration + Tolerance);
    return _loops < 0 ? loop : std::min(loop, _loops - 1.);
}

// A negative time is passed on as it is, since Apply takes it to mean that the loop hasn't begun.
double Tween::TimeInLoop(double time) const {
    return time < 0 ? time : std::clamp(time - LoopAt(time) * _duration, 0., _duration);
}

// The start value is read at the first showing, after the delay, so it includes changes made up to
// then.
void Tween::Show(double loop, double from, double time) {
    if (!std::exchange(_hasBegun, true)) {
        Begin();
        CallAll(_onPlay);
        if (IsOver()) return;
    }
    const bool isBackward = _isYoyo && std::fmod(loop, 2) == 1;
    Apply(from, isBackward ? _duration - time : time);
    CallAll(_onStep);
}

void Tween::Seek(double elapsed, bool anew) {
    constexpr int KeptLoops = 4;
    if (anew) _shown = -1;
    // Lets a child play again in each loop of its sequence. One that was killed stays so.
    if (anew && _state == State::Completed) _state = State::Running;
    // A paused tween leaves before its elapsed time is stored, so under Run the pause takes no
    // time.
    if (!IsPlaying()) return;
    if (_isBound && !_owner) return End(State::Killed);
    _elapsed = elapsed;
    double time = elapsed - _delay;
    if (time < -Tolerance) return Alarm::SetIn(-time);
    // A sum of frames that misses the end of a loop only by rounding errors has reached it.
    const double nearest = _duration > 0 ? std::round(time / _duration) * _duration : 0;
    if (std::abs(time - nearest) < Tolerance) time = nearest;

    const double last = LoopAt(time);
    double loop = LoopAt(_shown);
    // Stored before any call is made, so a Restart in a call can clear it for good. The loop above
    // has to be taken from the old value first.
    double from = TimeInLoop(std::exchange(_shown, time));
    // Each loop may call something, like the start of a piece of music, so a large leap skips most of them. It skips
    // pairs, which keeps the direction of a yoyo.
    if (_loops < 0) loop += std::max(2 * std::floor((last - loop - KeptLoops) / 2), 0.);
    // The calls may end or restart this tween.
    const auto isOn = [this, start = _starts] { return !IsOver() && _starts == start; };
    // Finishes each loop that was passed. With three loops of 1 second, a step from 0.5 to 2.2
    // shows loop 0 from 0.5 to its end, loop 1 from before its start to its end, then loop 2 at
    // 0.2, with OnLoop called twice.
    for (; loop < last; ++loop, from = -1) {
        Show(loop, from, _duration);
        if (isOn()) CallAll(_onLoop);
        if (!isOn()) return;
    }
    Show(last, from, TimeInLoop(time));
    if (isOn() && _loops >= 0 && time >= _duration * _loops) End(State::Completed);
}

std::shared_ptr<Sequence> Sequence::Insert(double at, TweenRef tween) {
    Tweens::TakeOut(tween);
    _lastStart = at;
    _duration = std::max(_duration, at + tween->_delay + tween->_duration * std::max(tween->_loops, 1));
    _items.push_back({at, std::move(tween), nullptr});
    return Self();
}

std::shared_ptr<Sequence> Sequence::AppendPause(double seconds) {
    _lastStart = _duration;
    _duration += seconds;
    return Self();
}

std::shared_ptr<Sequence> Sequence::InsertCall(double at, std::function<void()> call) {
    _lastStart = at;
    _duration = std::max(_duration, at);
    _items.push_back({at, nullptr, std::move(call)});
    return Self();
}

void Sequence::Begin() {
    // Stable, so items at the same time keep the order in which they were added.
    std::stable_sort(_items.begin(), _items.end(), [](const Item& a, const Item& b) { return a.At < b.At; });
}

void Sequence::Apply(double from, double time) {
    // Keeps the sequence alive if a call drops the last other reference.
    const auto self = shared_from_this();
    Alarm::SetIn(_duration - time);
    // A call may add items, so no reference to one is kept.
    for (std::size_t i = 0; i < _items.size(); ++i) {
        const double at = _items[i].At;
        if (time < at) {
            Alarm::SetIn(at - time);
        } else if (const TweenRef child = _items[i].Child) {
            // The child starts anew when this step crosses its start. For one at 1, a step from
            // 0.8 to 1.1 seeks 0.1 anew, and later steps only move it on.
            child->Seek(time - at, from < at);
        } else if (from < at) {
            // Made only in the step that crosses its time, so once in each loop. The call is
            // copied, since it may make `_items` grow.
            CallAll({_items[i].Call});
        }
    }
}

TweenRef Tweens::Start(TweenRef tween) {
    Alarm::StayAwake();
    if (!std::exchange(tween->_isListed, true)) running.push_back(tween);
    return tween;
}

void Tweens::TakeOut(const TweenRef& tween) {
    if (std::exchange(tween->_isListed, false)) std::erase(running, tween);
}

TweenRef Tweens::After(double seconds, std::function<void()> call) {
    // Has no length, so it completes in the first step after the delay.
    return Value<float>(0, 1, 0, [](float) {})->SetDelay(seconds)->OnComplete(std::move(call));
}

SequenceRef Tweens::MakeSequence() {
    // The constructor is private, so make_shared can't be used. The sequence is listed while still
    // empty and would complete in the next Run, so it should be filled at once.
    const SequenceRef sequence(new Sequence);
    Start(sequence);
    return sequence;
}

// The setters hold a reference to the Placement of the object, so the binding has to end the tween
// when the object is destroyed.
static TweenRef Bound(TweenRef tween, Object& object) {
    return tween->BindTo(object)->SetTarget(object);
}

TweenRef Tweens::Move(Object& object, Vec2 to, double seconds) {
    Placement& place = object.Place();
    return Bound(
        To<Vec2>([&place] { return place.Position(); }, [&place](Vec2 p) { place.SetPosition(p); }, to, seconds),
        object);
}

TweenRef Tweens::MoveX(Object& object, float to, double seconds) {
    Placement& place = object.Place();
    // Takes Y as it is now, so a MoveY can run at the same time.
    const auto set = [&place](float x) { place.SetPosition({x, place.Position().Y}); };
    return Bound(To<float>([&place] { return place.Position().X; }, set, to, seconds), object);
}

TweenRef Tweens::MoveY(Object& object, float to, double seconds) {
    Placement& place = object.Place();
    const auto set = [&place](float y) { place.SetPosition({place.Position().X, y}); };
    return Bound(To<float>([&place] { return place.Position().Y; }, set, to, seconds), object);
}

TweenRef Tweens::Resize(Object& object, Vec2 sizeDelta, double seconds) {
    Placement& place = object.Place();
    return Bound(To<Vec2>([&place] { return place.SizeDelta(); }, [&place](Vec2 s) { place.SetSizeDelta(s); },
                          sizeDelta, seconds),
                 object);
}

TweenRef Tweens::Scale(Object& object, float to, double seconds) {
    Placement& place = object.Place();
    return Bound(
        To<Vec2>([&place] { return place.Scale(); }, [&place](Vec2 s) { place.SetScale(s); }, {to, to}, seconds),
        object);
}

TweenRef Tweens::Turn(Object& object, float degrees, double seconds, bool isRelative) {
    Placement& place = object.Place();
    // Shared, because `get` fills these when the tween begins and the setter reads them
    // afterwards. The tween itself only runs from 0 to 1.
    const auto start = std::make_shared<float>(0);
    const auto way = std::make_shared<float>(0);
    // The remainder lies between -180 and 180: from 350 to 10 degrees the way is 20, and the
    // rotation ends at 370.
    const auto get = [&place, start, way, degrees, isRelative] {
        *start = place.Rotation();
        *way = isRelative ? degrees : std::remainder(degrees - *start, 360.f);
        return 0.f;
    };
    return Bound(To<float>(
                     get, [&place, start, way](float part) { place.SetRotation(*start + *way * part); }, 1, seconds),
                 object);
}

TweenRef Tweens::Shake(Object& object, float degrees, double seconds, int swings) {
    Placement& place = object.Place();
    const auto start = std::make_shared<float>(0);
    const auto get = [&place, start] { return *start = place.Rotation(), 0.f; };
    const auto set = [&place, start, degrees, swings](float part) {
        const float swing = std::sin(part * static_cast<float>(swings) * std::numbers::pi_v<float>);
        // The last factor shrinks the swings to nothing, so it ends at the start rotation. With 10
        // swings the first peak is near part 0.05, at 0.95 of the angle.
        place.SetRotation(*start + degrees * swing * (1 - part));
    };
    return Bound(To<float>(get, set, 1, seconds), object)->SetEase(Ease::Curve::Linear);
}

TweenRef Tweens::Jump(Object& object, Vec2 to, float height, double seconds) {
    Placement& place = object.Place();
    const auto start = std::make_shared<Vec2>();
    const auto get = [&place, start] { return *start = place.Position(), 0.f; };
    const auto set = [&place, start, to, height](float part) {
        // The arc is highest halfway, where it adds the full height; at part 0.25 it adds three
        // quarters.
        place.SetPosition(Mix(*start, to, part) + Vec2{0, 4 * height * part * (1 - part)});
    };
    return Bound(To<float>(get, set, 1, seconds), object);
}

void Tweens::KillOf(const Referable& target, bool complete) {
    // Goes through a copy, since completing a tween may change the list. Children of a sequence
    // aren't listed and so aren't found.
    for (const TweenRef& tween : std::vector(running))
        if (tween->_target == &target) tween->Kill(complete);
}

bool Tweens::HasAnyOf(const Referable& target) {
    return std::any_of(running.begin(), running.end(),
                       [&](const TweenRef& tween) { return !tween->IsOver() && tween->_target == &target; });
}

void Tweens::KillAll() {
    // Empties the list first and clears each flag by hand, so that a later Restart can list the
    // tween again.
    for (const TweenRef& tween : std::exchange(running, {})) {
        tween->_isListed = false;
        tween->Kill();
    }
}

void Tweens::Run(double seconds) {
    // Tweens that are started during this run wait for the next one. The second check of the loop
    // covers a list that a call has made shorter.
    const std::size_t count = running.size();
    for (std::size_t i = 0; i < count && i < running.size(); ++i) {
        // A copy, as a call may move or remove the entry in the list.
        const TweenRef tween = running[i];
        if (tween->IsOver()) continue;
        try {
            tween->Seek(tween->_elapsed + seconds);
        } catch (...) {
            ReportEscaped("a tween failed");
            tween->Kill();
        }
    }
    // Removed only after the loop, which keeps its index steady and leaves in place a tween that
    // was restarted by its own OnComplete.
    std::erase_if(running, [](const TweenRef& tween) {
        if (tween->IsOver()) tween->_isListed = false;
        return tween->IsOver();
    });
}

#pragma once

#include "engine/Core/Alarm.h"
#include "engine/Motion/Ease.h"
#include "engine/Scene/Object.h"

#include <functional>
#include <memory>
#include <vector>

class Tween;
using TweenRef = std::shared_ptr<Tween>;

/// A change over time. It begins by itself in the frame in which it was made, runs on while its object is switched off,
/// and ends when it is finished, killed, or when the object it is bound to is destroyed. What it shows depends only on
/// the time, so one large step shows the same as many small ones.
///
///     Tweens::Scale(*this, 1, 0.4)->SetEase({Ease::Curve::OutBack, 2})->OnComplete([this] { OnShown(); });
class Tween : public std::enable_shared_from_this<Tween> {
public:
    virtual ~Tween() = default;

    TweenRef SetEase(Ease ease);
    TweenRef SetDelay(double seconds);
    /// Each loop begins again at the start; -1 never ends. With `yoyo` every second one runs backward, which a sequence
    /// can't do.
    TweenRef SetLoops(int count, bool yoyo = false);
    /// Ends without completion when this object is destroyed.
    TweenRef BindTo(const Referable& owner);
    /// The object that it changes, for `Tweens::KillOf`.
    TweenRef SetTarget(const Referable& target);

    TweenRef OnPlay(std::function<void()> call);
    TweenRef OnStep(std::function<void()> call);
    TweenRef OnLoop(std::function<void()> call);
    TweenRef OnComplete(std::function<void()> call);

    void Pause() { _isPaused = true; }
    void Resume() { _isPaused = false; }
    /// Plays from the beginning, with its delay; also when it was over.
    void Restart();
    /// Ends it where it is, or with `complete` at its end; `OnComplete` is called only then.
    void Kill(bool complete = false);
    bool IsOver() const { return _state != State::Running; }
    bool IsPlaying() const { return !IsOver() && !_isPaused; }
    /// Elapsed time as a part of the duration, all loops included.
    float Progress() const;
    /// One loop, without the delay. Known before it plays.
    double Duration() const { return _duration; }

protected:
    explicit Tween(double duration) : _duration(duration) {}

    /// Reads the value from which it starts.
    virtual void Begin() {}
    /// Shows this time of a loop. Before, the loop was at `from`, or hadn't begun if that is negative.
    virtual void Apply(double from, double time) = 0;
    const Ease& GetEase() const { return _ease; }

    double _duration;

private:
    friend class Tweens;
    friend class Sequence;

    enum class State { Running, Completed, Killed };

    /// Moves to this time since the start, the delay included, and makes the calls on the way. With `anew` it plays
    /// from the start, also when it had completed.
    void Seek(double elapsed, bool anew = false);
    void Show(double loop, double from, double time);
    double LoopAt(double time) const;
    double TimeInLoop(double time) const;
    void End(State state);

    Ease _ease;
    double _delay = 0;
    double _elapsed = 0;  ///< since the start, the delay included
    double _shown = -1;   ///< the time that was shown last, without the delay; negative when there is none
    int _loops = 1;
    int _starts = 0;
    bool _isYoyo = false;
    bool _hasBegun = false;
    bool _isPaused = false;
    bool _isListed = false;  ///< in the list that `Tweens::Run` moves
    bool _isBound = false;
    State _state = State::Running;
    Ref<const Referable> _owner;
    Ref<const Referable> _target;
    std::vector<std::function<void()>> _onPlay, _onStep, _onLoop, _onComplete;
};

/// Tweens and calls on a common timeline.
class Sequence : public Tween {
public:
    std::shared_ptr<Sequence> Append(TweenRef tween) { return Insert(_duration, std::move(tween)); }
    /// Begins together with the item that was added last.
    std::shared_ptr<Sequence> Join(TweenRef tween) { return Insert(_lastStart, std::move(tween)); }
    std::shared_ptr<Sequence> Insert(double at, TweenRef tween);
    std::shared_ptr<Sequence> AppendPause(double seconds);
    std::shared_ptr<Sequence> AppendCall(std::function<void()> call) { return InsertCall(_duration, std::move(call)); }
    std::shared_ptr<Sequence> InsertCall(double at, std::function<void()> call);

protected:
    void Begin() override;
    void Apply(double from, double time) override;

private:
    friend class Tweens;
    Sequence() : Tween(0) {}
    std::shared_ptr<Sequence> Self() { return std::static_pointer_cast<Sequence>(shared_from_this()); }

    struct Item {
        double At;
        TweenRef Child;
        std::function<void()> Call;
    };
    std::vector<Item> _items;
    double _lastStart = 0;
};
using SequenceRef = std::shared_ptr<Sequence>;

/// Makes tweens, and moves them.
class Tweens {
public:
    /// From the value that `get` gives when it begins.
    template <class T>
    static TweenRef To(std::function<T()> get, std::function<void(T)> set, T to, double seconds);
    /// From one value to another; `set` is called for every step.
    template <class T>
    static TweenRef Value(T from, T to, double seconds, std::function<void(T)> set) {
        return To<T>([from] { return from; }, std::move(set), to, seconds);
    }
    static TweenRef After(double seconds, std::function<void()> call);
    static SequenceRef MakeSequence();

    /// These are bound to the object they change.
    static TweenRef Move(Object& object, Vec2 to, double seconds);  ///< anchored position
    static TweenRef MoveX(Object& object, float to, double seconds);
    static TweenRef MoveY(Object& object, float to, double seconds);
    static TweenRef Resize(Object& object, Vec2 sizeDelta, double seconds);
    static TweenRef Scale(Object& object, float to, double seconds);
    /// The shortest way round; with `isRelative` by this angle, which may be several turns.
    static TweenRef Turn(Object& object, float degrees, double seconds, bool isRelative = false);
    /// Swings around its present rotation, less and less.
    static TweenRef Shake(Object& object, float degrees, double seconds, int swings = 10);
    /// In an arc to another place.
    static TweenRef Jump(Object& object, Vec2 to, float height, double seconds);

    static void KillOf(const Referable& target, bool complete = false);
    static bool HasAnyOf(const Referable& target);
    static void KillAll();
    /// Called by the frame loop; the oldest tween is moved first.
    static void Run(double seconds);

private:
    friend class Tween;
    friend class Sequence;

    static TweenRef Start(TweenRef tween);
    static void TakeOut(const TweenRef& tween);
};

// ---------------------------------------------------------------------------------------------------------------------

template <class T>
class ValueTween : public Tween {
public:
    ValueTween(std::function<T()> get, std::function<void(T)> set, T to, double seconds)
        : Tween(seconds), _get(std::move(get)), _set(std::move(set)), _to(to) {}

protected:
    void Begin() override { _from = _get(); }
    void Apply(double, double time) override {
        Alarm::StayAwake();
        const float part = _duration > 0 ? static_cast<float>(time / _duration) : 1;
        _set(part >= 1 ? _to : Between(_from, _to, GetEase()(part)));
    }

private:
    static T Between(T from, T to, float part) {
        if constexpr (std::integral<T>) {
            return static_cast<T>(
                std::llround(static_cast<double>(from) + (static_cast<double>(to) - static_cast<double>(from)) * part));
        } else {
            return Mix(from, to, part);
        }
    }

    std::function<T()> _get;
    std::function<void(T)> _set;
    T _from{};
    T _to;
};

template <class T>
TweenRef Tweens::To(std::function<T()> get, std::function<void(T)> set, T to, double seconds) {
    return Start(std::make_shared<ValueTween<T>>(std::move(get), std::move(set), to, seconds));
}

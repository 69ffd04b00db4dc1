/*
 * Moves the wheel by tweens and by drags that share one angle. Turn, Lean and LetGo set it through
 * SetAngle, which plays the click and nods the pointer. They also share the tween _move, so Turn
 * and Lean kill the old one first. While a turn runs, _isTurning makes Lean and LetGo do nothing.
 */
#include "game/Screens/WheelOfFortune/WheelDisc.h"

#include "game/UIElements/SoundPlayer.h"

REGISTER_COMPONENT(WheelDisc)

static constexpr float FullTurn = 360;
/// Less than half a petal, so that no petal passes the pointer while the wheel is dragged.
static constexpr float MostLean = 20;
static constexpr float DrawBack = 12;
static constexpr double LetGoSeconds = 0.5;
static constexpr float NodDegrees = 6;
static constexpr double NodSeconds = 0.14;

float WheelDisc::Angle() const {
    return _wheel->Place().Rotation();
}

void WheelDisc::SetAngle(float angle) {
    // Rounding puts the border halfway between two petals: from 22 to 23 degrees the result goes
    // from 0 to 1, and the wheel clicks.
    const auto passed = [](float at) { return std::lround(at / DegreesPerPetal); };
    const float before = Angle();
    _wheel->Place().SetRotation(angle);
    if (passed(before) == passed(angle)) return;
    SoundPlayer::Play(_spinSound);
    Nod();
}

/// Moves the pointer as if a peg of the wheel had pushed it; it springs back.
void WheelDisc::Nod() {
    if (_nod) _nod->Kill();
    const float to = _lean < 0 ? NodDegrees : -NodDegrees;
    _nod = Tweens::Value<float>(to, 0, NodSeconds, [this](float angle) { _pointer->Place().SetRotation(angle); });
    _nod->BindTo(*this);
}

void WheelDisc::Turn(int petal, double seconds, std::function<void()> ended) {
    const bool isPushed = _lean != 0;
    const float way = _lean < 0 ? -1 : 1;
    const float rest = static_cast<float>(petal) * DegreesPerPetal;
    // Whole laps don't change which petal is on top. With 3 laps, petal 2 ends at 1170 degrees, or
    // at -990 after a drag the other way; both look like 90.
    const float to = way * static_cast<float>(_lapsCount) * FullTurn + rest;
    const auto turn = [this](float angle) { SetAngle(angle); };
    const auto go = [=, this, ended = std::move(ended)] {
        _move = Tweens::To<float>([this] { return Angle(); }, turn, to, seconds);
        _move->SetEase(_curve)->BindTo(*this)->OnComplete([=, this] {
            _isTurning = false;
            _lean = 0;
            // Drops the laps, so that the next move starts near the resting angle instead of
            // unwinding them. It bypasses SetAngle, which would click.
            _wheel->Place().SetRotation(_rest = rest);
            ended();
        });
    };
    _isTurning = true;
    if (_move) _move->Kill();
    if (isPushed) return go();
    _move = Tweens::To<float>([this] { return Angle(); }, turn, _rest - way * DrawBack, DrawBackSeconds);
    _move->BindTo(*this)->OnComplete(go);
}

void WheelDisc::Lean(float degrees) {
    if (_isTurning) return;
    if (_move) _move->Kill();
    _lean = degrees;
    // The tanh keeps the lean below MostLean: a drag of 4 degrees moves the wheel by about 2, one
    // of 40 by about 15.
    SetAngle(_rest + MostLean * std::tanh(degrees / (2 * MostLean)));
}

void WheelDisc::LetGo() {
    if (_isTurning) return;
    _lean = 0;
    _move =
        Tweens::To<float>([this] { return Angle(); }, [this](float angle) { SetAngle(angle); }, _rest, LetGoSeconds);
    _move->SetEase(Ease::Curve::OutElastic)->BindTo(*this);
}

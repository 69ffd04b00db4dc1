#pragma once

#include "engine/Assets/Sounds.h"
#include "engine/Motion/Tween.h"
#include "game/Screens/WheelOfFortune/WheelRewardElement.h"

/// The wheel with its eight petals and the pointer above them. It follows a finger a little, clicks at each petal that
/// passes the pointer, and stops with a given petal on top.
class WheelDisc : public Component {
    COMPONENT(WheelDisc, Component, _wheel, _pointer, _petals, _lapsCount, _curve, _spinSound)

public:
    static constexpr float DegreesPerPetal = 45;
    static constexpr double DrawBackSeconds = 0.7;  ///< the swing back before it turns

    const std::vector<Ref<WheelRewardElement>>& Petals() const { return _petals; }
    float Angle() const;

    /// Turns the wheel until the petal is on top. After a drag it turns on in that direction, otherwise it swings back
    /// first.
    void Turn(int petal, double seconds, std::function<void()> ended);
    bool IsTurning() const { return _isTurning; }

    /// Follows a drag, in degrees counter-clockwise. The wheel moves less than the finger.
    void Lean(float degrees);
    void LetGo();

private:
    void SetAngle(float angle);
    void Nod();

    Ref<Object> _wheel;
    Ref<Object> _pointer;
    std::vector<Ref<WheelRewardElement>> _petals;  ///< clockwise, from the top
    int _lapsCount = 3;
    Ease _curve{Vec4{0.22f, 0.55f, 0.35f, 1.05f}};
    ClipPtr _spinSound;

    float _rest = 0;  ///< the angle at which it last stopped
    float _lean = 0;
    bool _isTurning = false;
    TweenRef _move;
    TweenRef _nod;
};

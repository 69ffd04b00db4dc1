#pragma once

#include "engine/Assets/Sounds.h"
#include "engine/Motion/Tween.h"
#include "game/Screens/WheelOfFortune/WheelRewardElement.h"

/// The wheel itself, with a petal every 45 degrees and the pointer over it. It gives a little under a finger, clicks at
/// each petal that passes, and stops with the wanted one on top.
class WheelDisc : public Component {
    COMPONENT(WheelDisc, Component, _wheel, _pointer, _petals, _lapsCount, _curve, _spinSound)

public:
    static constexpr float DegreesPerPetal = 45;
    static constexpr double DrawBackSeconds = 0.7;  ///< before it turns

    const std::vector<Ref<WheelRewardElement>>& Petals() const { return _petals; }
    float Angle() const;

    /// Always to the same place, whichever way it goes: on, where a finger has pushed it; else it draws back first.
    void Turn(int petal, double seconds, std::function<void()> ended);
    bool IsTurning() const { return _isTurning; }

    /// A finger moves it by so many degrees, counter-clockwise; the further, the harder it gets.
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

    float _rest = 0;  ///< where it stood last
    float _lean = 0;
    bool _isTurning = false;
    TweenRef _move;
    TweenRef _nod;
};

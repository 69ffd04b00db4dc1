#pragma once

#include "engine/Core/ClassInfo.h"

/// How a movement is distributed over its time: from 0 to 1, with an overshoot for some curves.
struct Ease {
    enum class Curve {
        Linear,
        InSine,
        OutSine,
        InOutSine,
        InQuad,
        OutQuad,
        InOutQuad,
        InCubic,
        OutCubic,
        InOutCubic,
        InQuart,
        OutQuart,
        InOutQuart,
        InQuint,
        OutQuint,
        InOutQuint,
        InBack,
        OutBack,
        InOutBack,
        OutBounce,
        OutElastic,
        Bezier
    };

    Curve Shape = Curve::OutQuad;  ///< the default of all movements
    float Overshoot = 1.70158f;    ///< of the back curves
    Vec4 Handles;                  ///< of a Bezier curve: the two inner points

    constexpr Ease() = default;
    constexpr Ease(Curve shape, float overshoot = 1.70158f) : Shape(shape), Overshoot(overshoot) {}
    constexpr explicit Ease(Vec4 handles) : Shape(Curve::Bezier), Handles(handles) {}

    float operator()(float part) const;

    /// The usual curves of the game: for arriving, for leaving, and for arriving with a small overshoot.
    static const Ease Out;
    static const Ease In;
    static const Ease Spring;
};

inline constexpr Ease Ease::Out{Vec4{0.2f, 0.8f, 0.2f, 1}};
inline constexpr Ease Ease::In{Vec4{0.6f, 0, 0.9f, 0.4f}};
inline constexpr Ease Ease::Spring{Ease::Curve::OutBack, 1.25f};

DESCRIBE_ENUM(Ease::Curve, Linear, InSine, OutSine, InOutSine, InQuad, OutQuad, InOutQuad, InCubic, OutCubic,
              InOutCubic, InQuart, OutQuart, InOutQuart, InQuint, OutQuint, InOutQuint, InBack, OutBack, InOutBack,
              OutBounce, OutElastic, Bezier)

/// "OutBack", "OutBack 2", "Out", "In", "Spring", or the four numbers of a Bezier curve.
template <>
struct FieldForm<Ease> {
    static void Read(std::string_view text, Ease& value, FieldContext& context);
};

/// A value that follows another one without overshooting it, like a damped spring.
struct Follower {
    float Velocity = 0;

    /// `smoothTime` is about how long it takes to arrive.
    float Step(float from, float to, float smoothTime, float seconds);
};

/*
 * Turns the elapsed part of a movement into the part of the way covered, reads such curves from
 * text, and lets a value follow a moving goal. The helpers give the basic shapes for a part
 * between 0 and 1; the call operator picks one by Shape, and builds the Out and InOut curves by
 * mirroring the In ones. Follower doesn't use the curves: it carries its velocity from one step to
 * the next, so each followed value needs its own.
 */
#include "engine/Motion/Ease.h"

#include <numbers>

namespace {

float Power(float x, int exponent) {
    float result = 1;
    for (int i = 0; i < exponent; ++i)
        result *= x;
    return result;
}

// Dips below zero before it rises to 1. With an overshoot of 1.70158 the lowest point is about
// -0.1, at x = 0.42.
float Back(float x, float overshoot) {
    return x * x * ((overshoot + 1) * x - overshoot);
}

// Four parabolas that meet at 1. The first reaches 1 at x = 1 / 2.75, about 0.36; the others dip
// to 0.75, 0.9375 and 0.984375 and come back to 1.
float Bounce(float x) {
    constexpr float n = 7.5625f;
    constexpr float d = 2.75f;
    if (x < 1 / d) return n * x * x;
    if (x < 2 / d) return x -= 1.5f / d, n * x * x + 0.75f;
    if (x < 2.5f / d) return x -= 2.25f / d, n * x * x + 0.9375f;
    return x -= 2.625f / d, n * x * x + 0.984375f;
}

// One coordinate of a cubic curve from 0 to 1 with the inner points a and b. The term of the start
// is zero and drops out.
float BezierAt(float a, float b, float t) {
    const float rest = 1 - t;
    return 3 * rest * rest * t * a + 3 * rest * t * t * b + t * t * t;
}

// Halves the range of t until its horizontal coordinate matches x, then reads the vertical one; 20
// halvings leave about a millionth. This needs a horizontal coordinate that rises with t, as it
// does with X and Z from 0 to 1.
float Bezier(Vec4 handles, float x) {
    float low = 0;
    float high = 1;
    for (int i = 0; i < 20; ++i) {
        const float middle = (low + high) / 2;
        (BezierAt(handles.X, handles.Z, middle) < x ? low : high) = middle;
    }
    return BezierAt(handles.Y, handles.W, (low + high) / 2);
}

/// Runs a curve forward in the first half and backward in the second.
template <class Curve>
float Both(float x, Curve in) {
    // With a square, 0.25 gives 0.125 and 0.75 gives 0.875; both halves meet at 0.5.
    return x < 0.5f ? in(2 * x) / 2 : 1 - in(2 - 2 * x) / 2;
}

}  // namespace

float Ease::operator()(float x) const {
    using std::numbers::pi_v;
    if (x <= 0) return 0;
    // Makes every curve end exactly at 1; the formula of OutElastic alone would give about 1.0005
    // here.
    if (x >= 1) return 1;
    const auto power = [](int exponent) { return [exponent](float t) { return Power(t, exponent); }; };
    switch (Shape) {
        case Curve::Linear:
            return x;
        case Curve::InSine:
            return 1 - std::cos(x * pi_v<float> / 2);
        case Curve::OutSine:
            return std::sin(x * pi_v<float> / 2);
        case Curve::InOutSine:
            return (1 - std::cos(x * pi_v<float>)) / 2;
        case Curve::InQuad:
            return Power(x, 2);
        case Curve::OutQuad:
            return 1 - Power(1 - x, 2);
        case Curve::InOutQuad:
            return Both(x, power(2));
        case Curve::InCubic:
            return Power(x, 3);
        case Curve::OutCubic:
            return 1 - Power(1 - x, 3);
        case Curve::InOutCubic:
            return Both(x, power(3));
        case Curve::InQuart:
            return Power(x, 4);
        case Curve::OutQuart:
            return 1 - Power(1 - x, 4);
        case Curve::InOutQuart:
            return Both(x, power(4));
        case Curve::InQuint:
            return Power(x, 5);
        case Curve::OutQuint:
            return 1 - Power(1 - x, 5);
        case Curve::InOutQuint:
            return Both(x, power(5));
        case Curve::InBack:
            return Back(x, Overshoot);
        case Curve::OutBack:
            return 1 - Back(1 - x, Overshoot);
        case Curve::InOutBack:
            // Both halves the dip, so the overshoot is raised first: the default then dips by 0.2,
            // halved to 0.1 as in InBack.
            return Both(x, [this](float t) { return Back(t, Overshoot * 1.525f); });
        case Curve::OutBounce:
            return Bounce(x);
        case Curve::OutElastic:
            return 1 + std::pow(2.f, -10 * x) * std::sin((10 * x - 0.75f) * 2 * pi_v<float> / 3);
        case Curve::Bezier:
            return Bezier(Handles, x);
    }
    return x;
}

void FieldForm<Ease>::Read(std::string_view text, Ease& value, FieldContext& context) {
    if (text == "Out") return void(value = Ease::Out);
    if (text == "In") return void(value = Ease::In);
    if (text == "Spring") return void(value = Ease::Spring);
    const auto words = FieldHelp::Words(text);
    if (words.size() == 4) {
        Vec4 handles;
        FieldForm<Vec4>::Read(text, handles, context);
        value = Ease(handles);
        return;
    }
    // Clears what an earlier curve left, so "OutBack" without a number gets the default overshoot.
    value = {};
    if (words.empty() || words.size() > 2 || !FindByName(words[0], value.Shape))
        FieldHelp::Expected("the name of a curve", text);
    if (words.size() == 2) value.Overshoot = static_cast<float>(FieldHelp::ReadNumber(words[1]));
}

float Follower::Step(float from, float to, float smoothTime, float seconds) {
    if (seconds <= 0) return from;
    const float omega = 2 / std::max(smoothTime, 0.0001f);
    const float x = omega * seconds;
    // Approximates exp(-x) and stays between 0 and 1 for long steps too. For x = 0.4 it is about
    // 0.67.
    const float decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
    const float change = from - to;
    const float pull = (Velocity + omega * change) * seconds;
    Velocity = (Velocity - omega * pull) * decay;
    const float reached = to + (change + pull) * decay;
    // False when a step has passed the goal; the value then stops on it, and the velocity is
    // cleared so that it doesn't carry on beyond.
    if ((to > from) != (reached > to)) return reached;
    Velocity = 0;
    return to;
}

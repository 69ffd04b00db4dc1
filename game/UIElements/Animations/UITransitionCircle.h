#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Image.h"

/// A transition between two screens: a picture covers everything, and a round hole in it closes and opens.
///
///     _circle->FadeIn(0.5, [this] { ShowNextPage(); _circle->FadeOut(0.5); });
class UITransitionCircle : public Component {
    COMPONENT(UITransitionCircle, Component)

public:
    static constexpr float MinRadius = 0;
    static constexpr float MaxRadius = 1;

    /// Opens the hole until the picture is gone. A running transition ends at once and runs its action.
    void FadeOut(double time, std::function<void()> onCompleted = nullptr);
    /// Closes the hole.
    void FadeIn(double time, std::function<void()> onCompleted = nullptr);
    ::Image& Image();

protected:
    /// Ends a running transition, so that its action always runs.
    void OnDisable() override { Finish(); }

private:
    void Wipe(float from, float to, double time, std::function<void()> onCompleted);
    void Finish();
    void SetRadius(float value);

    TweenRef _wipe;
};

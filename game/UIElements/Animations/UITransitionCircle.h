#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Image.h"

/// A picture over everything in which a round hole opens and closes, from one scene to the next.
///
///     _circle->FadeIn(0.5, [this] { ShowNextPage(); _circle->FadeOut(0.5); });
class UITransitionCircle : public Component {
    COMPONENT(UITransitionCircle, Component)

public:
    static constexpr float MinRadius = 0;
    static constexpr float MaxRadius = 1;

    /// The hole opens until nothing of the picture is left. A wipe that is running ends at once, with its action.
    void FadeOut(double time, std::function<void()> onCompleted = nullptr);
    /// The hole closes.
    void FadeIn(double time, std::function<void()> onCompleted = nullptr);
    ::Image& Image();

protected:
    /// A wipe always ends, also when nobody can see it any more.
    void OnDisable() override { Finish(); }

private:
    void Wipe(float from, float to, double time, std::function<void()> onCompleted);
    void Finish();
    void SetRadius(float value);

    TweenRef _wipe;
};

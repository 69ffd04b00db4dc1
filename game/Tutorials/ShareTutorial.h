#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/CanvasGroup.h"

/// Points at the share button of a profile for a moment, once in a player's life.
class ShareTutorial : public Component {
    COMPONENT(ShareTutorial, Component, _blackoutCanvasGroup, _blackoutAppearDuration, _blackoutDisappearDuration,
              _handCanvasGroup, _handDisappearDelay, _handDisappearDuration)

public:
    static int ViewedCount();
    void Show(std::function<void()> onComplete = nullptr);

private:
    Ref<CanvasGroup> _blackoutCanvasGroup;
    double _blackoutAppearDuration = 0.3;
    double _blackoutDisappearDuration = 0.3;
    Ref<CanvasGroup> _handCanvasGroup;
    double _handDisappearDelay = 0.3;
    double _handDisappearDuration = 0.3;

    TweenRef _sequence;
};

#pragma once

#include "engine/Ui/Pointer.h"

/// Moves to the next item every few seconds. It pauses while the player drags.
class AutoSwiper : public Component {
    COMPONENT(AutoSwiper, Component, _autoSwipeTimeoutSeconds)

public:
    void StartAutoSwipe();
    void StopAutoSwipe();
    /// Stops for good, for example when only one item is left.
    void StopAutoSwipeOnRemove();

protected:
    void OnEnable() override;
    void OnDisable() override;

    virtual int Count() const = 0;
    virtual void ShowNext() = 0;
    virtual void ListenToDrags(bool isListening) = 0;

    void BeginDrag() { StopAutoSwipe(); }
    void EndDrag();

private:
    Routine Swipe();

    double _autoSwipeTimeoutSeconds = 5;
    RoutineRef _routine;
    bool _initialized = false;
    bool _subscribed = false;
};

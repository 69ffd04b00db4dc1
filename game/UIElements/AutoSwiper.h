#pragma once

#include "engine/Ui/Pointer.h"

/// Moves something on by itself every few seconds, and leaves it alone while a finger drags it.
class AutoSwiper : public Component {
    COMPONENT(AutoSwiper, Component, _autoSwipeTimeoutSeconds)

public:
    void StartAutoSwipe();
    void StopAutoSwipe();
    /// There is nothing to swipe through any more.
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

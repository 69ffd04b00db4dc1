#pragma once

#include "engine/Scene/Object.h"
#include "engine/Ui/CanvasGroup.h"

/// A small marker for something that the player hasn't seen or claimed yet. It fades in and out.
class BaseBadge : public Component {
    COMPONENT(BaseBadge, Component, _canvasGroup, animationDuration, whileActiveTargetAlpha)

public:
    void SetBadgeActive(bool isActive);
    /// Checks whether the badge is shown.
    virtual void Refresh() = 0;

protected:
    void OnCreate() override;

    CanvasGroup& Group() const { return *_canvasGroup; }

private:
    Ref<CanvasGroup> _canvasGroup;  ///< the one of the same object, unless the template sets another one
    double animationDuration = 0.3;
    float whileActiveTargetAlpha = 1;
};

#pragma once

#include "engine/Scene/Object.h"
#include "engine/Ui/CanvasGroup.h"

/// A small marker that fades in where something waits for the player.
class BaseBadge : public Component {
    COMPONENT(BaseBadge, Component, _canvasGroup, animationDuration, whileActiveTargetAlpha)

public:
    void SetBadgeActive(bool isActive);
    /// Finds out anew whether it is shown.
    virtual void Refresh() = 0;

protected:
    void OnCreate() override;

    CanvasGroup& Group() const { return *_canvasGroup; }

private:
    Ref<CanvasGroup> _canvasGroup;  ///< its own object's, unless the template names one
    double animationDuration = 0.3;
    float whileActiveTargetAlpha = 1;
};

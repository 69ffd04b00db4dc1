#pragma once

#include "engine/Ui/CanvasGroup.h"

/// Blocks touches on an object that is mostly outside the screen, for example a card that is being scrolled in.
class DisableRaycastsWhenNotFullyOnScreen : public Component {
    COMPONENT(DisableRaycastsWhenNotFullyOnScreen, Component, _targetRectTransform, _canvasGroup,
              _minAreaOnScreenToEnableRaycasts)

protected:
    void OnUpdate() override;

private:
    float VisiblePart() const;

    Ref<Object> _targetRectTransform;  ///< the same object, unless the template sets another one
    Ref<CanvasGroup> _canvasGroup;
    float _minAreaOnScreenToEnableRaycasts = 0.8f;
};

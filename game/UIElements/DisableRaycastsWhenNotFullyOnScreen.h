#pragma once

#include "engine/Ui/CanvasGroup.h"

/// Takes no touches while too little of it can be seen: a card that is just scrolling in, for example.
class DisableRaycastsWhenNotFullyOnScreen : public Component {
    COMPONENT(DisableRaycastsWhenNotFullyOnScreen, Component, _targetRectTransform, _canvasGroup,
              _minAreaOnScreenToEnableRaycasts)

protected:
    void OnUpdate() override;

private:
    float VisiblePart() const;

    Ref<Object> _targetRectTransform;  ///< its own object, unless the template names another one
    Ref<CanvasGroup> _canvasGroup;
    float _minAreaOnScreenToEnableRaycasts = 0.8f;
};

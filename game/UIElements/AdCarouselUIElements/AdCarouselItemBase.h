#pragma once

#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/Plate.h"
#include "game/Managers/AdCarousel/AdCarouselManager.h"

/// A card of the carousel. The current one has a border; claimed ones are pale and have a check mark.
class AdCarouselItemBase : public Component {
    COMPONENT(AdCarouselItemBase, Component, _claimedAlpha, _canvasGroup, _background, _activeGradient,
              _inactiveGradient, _claimedRoot, _frame)

public:
    virtual void Init(const AdCarouselItemData& item);

private:
    float _claimedAlpha = 0.5f;
    Ref<CanvasGroup> _canvasGroup;
    Ref<Plate> _background;
    GradientRef _activeGradient;
    GradientRef _inactiveGradient;
    Ref<Object> _claimedRoot;
    Ref<Object> _frame;
};

#pragma once

#include "engine/Scene/Object.h"
#include "engine/Scene/Style.h"

class ISwipeableObject;
class Image;
class LoadableIcon;

/// A small card whose frame shows its kind. It needs a `Plate` on the same object.
class SwipeBackCard : public Component {
    COMPONENT(SwipeBackCard, Component, _avatar, _feature, _blindDate, _unknown, _hotFrame, _premiumFrame, _epicFrame,
              _ultimateFrame)

public:
    /// Null shows an unknown card.
    void Show(ISwipeableObject* card);

private:
    Ref<LoadableIcon> _avatar;
    Ref<Image> _feature;
    Ref<Object> _blindDate;
    Ref<Object> _unknown;
    GradientRef _hotFrame, _premiumFrame, _epicFrame, _ultimateFrame;
};

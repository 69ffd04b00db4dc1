#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/ProgressBar.h"
#include "game/UIElements/LocalizedTimer.h"

class Image;

/// The elements of a plate that `ShowcasePlate` fills. Each look of a plate is a template, which may have no clock and
/// no bar.
class ShowcasePlateLook : public Component {
    COMPONENT(ShowcasePlateLook, Component, Title, Text, MoreButton, Bar, Picture, PicturePlace, Clock, ClockText)

public:
    Ref<Label> Title;
    Ref<Label> Text;
    Ref<Button> MoreButton;
    Ref<ProgressBar> Bar;
    Ref<Image> Picture;
    Ref<Object> PicturePlace;  ///< the parent of a copy of the plate's `pictureTemplate`
    Ref<Object> Clock;         ///< hidden without a countdown
    Ref<LocalizedTimer> ClockText;
};

#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/ProgressBar.h"
#include "game/UIElements/LocalizedTimer.h"

class Image;

/// The parts of a plate that its feature fills. Each look of a plate is a template; it may leave out the clock and the
/// bar.
class ShowcasePlateLook : public Component {
    COMPONENT(ShowcasePlateLook, Component, Title, Text, MoreButton, Bar, Picture, PicturePlace, Clock, ClockText)

public:
    Ref<Label> Title;
    Ref<Label> Text;
    Ref<Button> MoreButton;
    Ref<ProgressBar> Bar;
    Ref<Image> Picture;
    Ref<Object> PicturePlace;  ///< for one that is more than a drawing
    Ref<Object> Clock;         ///< gone while nothing is counted down
    Ref<LocalizedTimer> ClockText;
};

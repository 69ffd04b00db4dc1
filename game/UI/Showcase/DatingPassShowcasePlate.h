#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

/// The plate of the dating passes, which opens their screen. In its large look it also shows the progress of each pass.
class DatingPassShowcasePlate : public ShowcasePlate {
    COMPONENT(DatingPassShowcasePlate, ShowcasePlate)

protected:
    Words GetWords() const override;
    void OnButtonClick() override;
};

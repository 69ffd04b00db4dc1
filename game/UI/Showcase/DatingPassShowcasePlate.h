#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

/// The plate of the dating passes, which also shows the progress of each, and opens their screen.
class DatingPassShowcasePlate : public ShowcasePlate {
    COMPONENT(DatingPassShowcasePlate, ShowcasePlate)

protected:
    Words GetWords() const override;
    void OnButtonClick() override;
};

#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

/// Leads to the passes. When it is the large one, each of them shows there how it stands.
class DatingPassShowcasePlate : public ShowcasePlate {
    COMPONENT(DatingPassShowcasePlate, ShowcasePlate)

protected:
    Words GetWords() const override;
    void OnButtonClick() override;
};

#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

/// Leads to "Three alike", as long as there are turns today.
class SlotMachineShowcasePlate : public ShowcasePlate {
    COMPONENT(SlotMachineShowcasePlate, ShowcasePlate)

protected:
    Words GetWords() const override;
    void OnButtonClick() override;
};

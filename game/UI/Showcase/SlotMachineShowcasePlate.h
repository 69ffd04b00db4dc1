#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

/// The plate of the slot machine, which opens the game.
class SlotMachineShowcasePlate : public ShowcasePlate {
    COMPONENT(SlotMachineShowcasePlate, ShowcasePlate)

protected:
    Words GetWords() const override;
    void OnButtonClick() override;
};

#pragma once

#include "game/UI/Showcase/EventShowcasePlate.h"

/// The plate of an event wheel: shows how many spins are left, and opens the wheel.
class LiveOpsWheelOfFortuneShowcasePlate : public EventShowcasePlate {
    COMPONENT(LiveOpsWheelOfFortuneShowcasePlate, EventShowcasePlate)

protected:
    Words GetWords() const override;
    void LearnMoreButtonAction() override;
};

#pragma once

#include "game/UI/Showcase/EventShowcasePlate.h"

/// The plate of an event's wheel says how many turns are left, and opens the wheel itself.
class LiveOpsWheelOfFortuneShowcasePlate : public EventShowcasePlate {
    COMPONENT(LiveOpsWheelOfFortuneShowcasePlate, EventShowcasePlate)

protected:
    Words GetWords() const override;
    void LearnMoreButtonAction() override;
};

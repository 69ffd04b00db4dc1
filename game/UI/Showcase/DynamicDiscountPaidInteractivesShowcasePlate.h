#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

/// Says that bold answers cost less for now.
class DynamicDiscountPaidInteractivesShowcasePlate : public ShowcasePlate {
    COMPONENT(DynamicDiscountPaidInteractivesShowcasePlate, ShowcasePlate)

protected:
    Words GetWords() const override;
    void OnButtonClick() override;
};

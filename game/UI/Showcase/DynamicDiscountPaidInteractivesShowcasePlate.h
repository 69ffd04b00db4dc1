#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

/// The plate of the dynamic discount on paid answers, which opens its popup.
class DynamicDiscountPaidInteractivesShowcasePlate : public ShowcasePlate {
    COMPONENT(DynamicDiscountPaidInteractivesShowcasePlate, ShowcasePlate)

protected:
    Words GetWords() const override;
    void OnButtonClick() override;
};

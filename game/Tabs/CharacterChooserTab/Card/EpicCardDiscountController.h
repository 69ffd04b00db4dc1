#pragma once

#include "game/Tabs/CharacterChooserTab/Card/CardComponent.h"

/// Tells the view below it whose price it is about. That shows the VIP discount, or the badge of a sale.
class EpicCardDiscountController : public CardComponent {
    COMPONENT(EpicCardDiscountController, CardComponent)

protected:
    void OnInfoUpdated(CharacterInfo& info) override;
};

#pragma once

#include "game/Tabs/CharacterChooserTab/Card/CardComponent.h"

/// Passes the card's character to the view below it, which shows the VIP discount or the badge of a sale.
class EpicCardDiscountController : public CardComponent {
    COMPONENT(EpicCardDiscountController, CardComponent)

protected:
    void OnInfoUpdated(CharacterInfo& info) override;
};

#pragma once

#include "engine/Ui/Caption.h"
#include "game/Tabs/WallTab/CharacterCards/WallCharacterCard.h"

/// Shows the discount on the character of a wall's card, from a sale or from VIP.
class CharacterCardDiscountView : public Component {
    COMPONENT(CharacterCardDiscountView, Component, _subscriptionDiscount, _liveOpsSaleDiscount)

protected:
    void OnCreate() override;

private:
    void Refresh();

    Ref<Caption> _subscriptionDiscount;
    Ref<Caption> _liveOpsSaleDiscount;
};

#pragma once

#include "engine/Ui/Caption.h"
#include "game/Tabs/WallTab/CharacterCards/WallCharacterCard.h"

/// How much less the person of a wall's card costs now, by a sale or for a VIP.
class CharacterCardDiscountView : public Component {
    COMPONENT(CharacterCardDiscountView, Component, _subscriptionDiscount, _liveOpsSaleDiscount)

protected:
    void OnCreate() override;

private:
    void Refresh();

    Ref<Caption> _subscriptionDiscount;
    Ref<Caption> _liveOpsSaleDiscount;
};

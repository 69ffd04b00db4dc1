#pragma once

#include "game/Tabs/StoreTab/StoreItem.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"

class StoreItemLoyaltyView;
class TextLocalizer;

/// Turns the tile on its object into a pack of tickets that is sold for gems.
class StorePurchaseItemTickets : public Component {
    COMPONENT(StorePurchaseItemTickets, Component, _buyButton, _crossedOutPriceText, _currencyTemplate,
              _currenciesParent, _bonusText, _tagContainer, _loyaltyBonusView)

public:
    void SetItem(const StoreTicketItem& item);

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    void ShowLoyaltyBonus();
    void Buy();
    void Pay() const;

    Ref<Button> _buyButton;
    Ref<Label> _crossedOutPriceText;
    std::string _currencyTemplate = "Prefabs/Store/Amount";
    Ref<Object> _currenciesParent;
    Ref<TextLocalizer> _bonusText;  ///< has the placeholder "hours"
    Ref<Object> _tagContainer;
    Ref<StoreItemLoyaltyView> _loyaltyBonusView;
    StoreTicketItem _item;
};

#pragma once

#include "engine/Ui/Caption.h"
#include "game/Tabs/StoreTab/StoreItem.h"

class CurrenciesContainer;
class IMetaGameManager;

/// A pack of tokens for a card game. A free pack is removed once it is taken.
class SimpleMetaGamePurchaseItem : public Component {
    COMPONENT(SimpleMetaGamePurchaseItem, Component, _storeItem, _buyButton, _collectButton, _currenciesContainer,
              _badge)

public:
    void Init(const std::string& name, IMetaGameManager& manager);

private:
    void Take(IMetaGameManager& manager);

    Ref<StoreItem> _storeItem;
    Ref<Button> _buyButton;
    Ref<Button> _collectButton;
    Ref<CurrenciesContainer> _currenciesContainer;
    Ref<Caption> _badge;
};

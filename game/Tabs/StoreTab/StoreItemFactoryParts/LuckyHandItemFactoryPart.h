#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// Builds the tiles of a card game's tokens; a free pack only while it can be collected.
class LuckyHandItemFactoryPart : public IItemFactoryPart {
    COMPONENT(LuckyHandItemFactoryPart, IItemFactoryPart, _token, _storeItem)

public:
    bool CanBeApplied(const std::string& name) const override;
    void Create(const std::string& name, IStoreItemsContainer& container) const override;

private:
    CurrencyType _token = CurrencyType::LuckyToken;
    std::string _storeItem;
};

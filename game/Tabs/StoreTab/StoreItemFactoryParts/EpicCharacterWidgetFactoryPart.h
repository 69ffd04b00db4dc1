#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// Builds the strip of epic characters of one gender who can still be bought, if there are any.
class EpicCharacterWidgetFactoryPart : public IItemFactoryPart {
    COMPONENT(EpicCharacterWidgetFactoryPart, IItemFactoryPart, _itemName, _widgetTemplate, _sexTag)

public:
    bool CanBeApplied(const std::string& name) const override { return name == _itemName; }
    void Create(const std::string& name, IStoreItemsContainer& container) const override;

private:
    std::string _itemName;
    std::string _widgetTemplate;
    std::string _sexTag;
};

#pragma once

#include "game/Tabs/BaseFactoryTab.h"
#include "game/Tabs/StoreTab/ItemFactory.h"
#include "game/Tabs/StoreTab/StoreTabId.h"

/// One page of the store, with the items that the configuration lists for it.
class StoreTab : public BaseFactoryTab {
    COMPONENT(StoreTab, BaseFactoryTab)

public:
    static constexpr const char* LogChannel = "StoreTab";

    void Init(StoreTabId id, const ItemFactory& factory, std::string itemToSee);

protected:
    void CreateItems() override;
    /// Asks for the rewards of the offerwall, also when the page is hidden.
    void OnEnable() override;
    void OnDisable() override;

private:
    void ScrollTo(const Object& row);

    StoreTabId _storeTabId = StoreTabId::Deals;
    Ref<const ItemFactory> _factory;
    std::string _itemToSee;
};

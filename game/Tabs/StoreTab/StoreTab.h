#pragma once

#include "game/Tabs/BaseFactoryTab.h"
#include "game/Tabs/StoreTab/ItemFactory.h"
#include "game/Tabs/StoreTab/StoreTabId.h"

/// One page of the store, with the things that the configuration lists for it.
class StoreTab : public BaseFactoryTab {
    COMPONENT(StoreTab, BaseFactoryTab)

public:
    static constexpr const char* LogChannel = "StoreTab";

    void Init(StoreTabId id, const ItemFactory& factory);

protected:
    void CreateItems() override;
    /// Whatever has been earned at the offerwall is fetched when a page opens or closes.
    void OnEnable() override;
    void OnDisable() override;

private:
    StoreTabId _storeTabId = StoreTabId::Deals;
    Ref<const ItemFactory> _factory;
};

#pragma once

#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Screens/BaseScreen.h"
#include "game/Tabs/StoreTab/StoreBadgeNotifiers/IBadgeNotifier.h"
#include "game/Tabs/StoreTab/StoreTabId.h"
#include "game/UI/TabBar/TabToggleData.h"

#include <map>

class Button;
class ItemFactory;
class StoreTab;
class TabBarController;
class TabToggle;

/// The store: a switch between its pages, each filled from the configuration when it is first looked at.
class StoreScreen : public BaseScreen, public IPurchaseSourceInfoScreen {
    COMPONENT(StoreScreen, BaseScreen, _closeButton, _tabTemplate, _tabContainer, _storeItemFactory, _tabBarController,
              _tabIds, _tabDataList, _initialTabId)

public:
    /// Nothing happens while a store is on top.
    static void OpenStore(StoreTabId tab);
    /// False unless the player came from the store, and has only looked at something of it since. That closes.
    static bool TryReturnToStore(StoreTabId tab);

    /// Also before it has started. A page that it doesn't have changes nothing.
    void SelectTab(StoreTabId id);
    std::optional<StoreTabId> GetActualTab() const { return _selectedTabId; }
    /// Its pages are filled anew, after something that they sell has come or gone.
    void Rebuild(StoreTabId tab);
    /// Where purchases come from, for analytics.
    StoreScreen& SetPurchaseSourceInfo(const PurchaseSourceInfo& info);
    const PurchaseSourceInfo& SourceInfo() const override { return _sourceInfo; }

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    struct Page {
        StoreTabId Id;
        Ref<TabToggle> Toggle;
        Ref<StoreTab> Tab;
    };

    void CreatePage(StoreTabId id, const TabToggleData& data);
    void ShowPage(StoreTabId id);
    int CountNotifications(StoreTabId id) const;
    void OnBadgeNotifierChange();

    Ref<Button> _closeButton;
    std::string _tabTemplate = "Prefabs/Store/Tab";
    Ref<Object> _tabContainer;
    Ref<ItemFactory> _storeItemFactory;
    Ref<TabBarController> _tabBarController;
    std::vector<StoreTabId> _tabIds;  ///< the pages that it has, in their order
    std::vector<TabToggleData> _tabDataList;
    StoreTabId _initialTabId = StoreTabId::Gems;

    std::vector<Page> _pages;
    std::map<std::string, Own<IBadgeNotifier>> _notifiers;
    std::optional<StoreTabId> _selectedTabId;
    PurchaseSourceInfo _sourceInfo;
};

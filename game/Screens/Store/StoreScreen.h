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

/// The store. Each of its pages is filled from the configuration when it is first opened.
class StoreScreen : public BaseScreen, public IPurchaseSourceInfoScreen {
    COMPONENT(StoreScreen, BaseScreen, _closeButton, _tabContainer, _storeItemFactory, _tabBarController, _tabIds,
              _tabDataList, _initialTabId)

public:
    /// Does nothing while a store is on top. The page is scrolled as far as it takes to see the item of this name.
    static void OpenStore(StoreTabId tab, const std::string& item = "");

    /// Can be called before the screen has started. Does nothing for a page that doesn't exist.
    void SelectTab(StoreTabId id);
    std::optional<StoreTabId> GetActualTab() const { return _selectedTabId; }
    /// Fills all pages again, after a product has been added or removed.
    void Rebuild(StoreTabId tab);
    /// The source of the purchases, for analytics.
    StoreScreen& SetPurchaseSourceInfo(const PurchaseSourceInfo& info);
    const PurchaseSourceInfo& SourceInfo() const override { return _sourceInfo; }
    /// Closes the store. Then the offer of gems that come back and the one of an advert are shown, when they are due.
    void CloseScreen() override;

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
    Ref<Object> _tabContainer;
    Ref<ItemFactory> _storeItemFactory;
    Ref<TabBarController> _tabBarController;
    std::vector<StoreTabId> _tabIds;  ///< the pages in their order
    std::vector<TabToggleData> _tabDataList;
    StoreTabId _initialTabId = StoreTabId::Gems;

    std::vector<Page> _pages;
    std::map<std::string, Own<IBadgeNotifier>> _notifiers;
    std::optional<StoreTabId> _selectedTabId;
    std::string _itemToSee;
    PurchaseSourceInfo _sourceInfo;
};

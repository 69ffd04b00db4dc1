#pragma once

#include "game/Screens/PopupScreen.h"
#include "game/Tabs/StoreTab/StoreTabId.h"

class MiniStore;
struct PurchaseSourceInfo;

/// A popup with a few items of the store and a button that opens the whole store.
class StoreItemsBasePopup : public PopupScreen {
    COMPONENT(StoreItemsBasePopup, PopupScreen, _miniStore, _storeButton, _storeTabId)

public:
    /// Call it once. Fills the popup with the configured list of this name; without one it stays empty.
    void Fill(std::string_view popupName, const PurchaseSourceInfo& info);
    void FillWith(const std::vector<std::string>& names, const PurchaseSourceInfo& info);
    virtual void GoToStore();

protected:
    void OnCreate() override;
    void SetStoreTab(StoreTabId id) { _storeTabId = id; }

    Ref<Button> _storeButton;  ///< optional

private:
    Ref<MiniStore> _miniStore;
    StoreTabId _storeTabId = StoreTabId::Gems;
    std::string _firstItem;
};

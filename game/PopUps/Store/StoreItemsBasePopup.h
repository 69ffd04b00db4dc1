#pragma once

#include "game/Screens/PopupScreen.h"
#include "game/Tabs/StoreTab/StoreTabId.h"

class MiniStore;
struct PurchaseSourceInfo;

/// A popup with a few things of the store, and a way to all of them.
class StoreItemsBasePopup : public PopupScreen {
    COMPONENT(StoreItemsBasePopup, PopupScreen, _miniStore, _storeButton, _storeTabId)

public:
    /// Once, with what the configuration lists under this name; nothing when it has no such list.
    void Fill(std::string_view popupName, const PurchaseSourceInfo& info);
    void FillWith(const std::vector<std::string>& names, const PurchaseSourceInfo& info);
    void GoToStore();

protected:
    void OnCreate() override;
    void SetStoreTab(StoreTabId id) { _storeTabId = id; }

    Ref<Button> _storeButton;  ///< may be missing

private:
    Ref<MiniStore> _miniStore;
    StoreTabId _storeTabId = StoreTabId::Gems;
};

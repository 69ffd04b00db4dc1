#pragma once

#include "engine/Ui/Button.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Screens/BaseScreen.h"

enum class StoreTabId { Deals = 0, Gems = 1, Tickets = 2, Content = 3 };
DESCRIBE_ENUM(StoreTabId, Deals, Gems, Tickets, Content)

/// The place of the store, which is still to be built: it says so, and remembers what it was asked for.
class StoreScreen : public BaseScreen {
    COMPONENT(StoreScreen, BaseScreen, _backButton)

public:
    void SelectTab(StoreTabId storeTabId) { _selectedTab = storeTabId; }
    StoreTabId SelectedTab() const { return _selectedTab; }
    /// Where purchases come from, for analytics.
    void SetSourceInfo(const PurchaseSourceInfo& info) { _sourceInfo = info; }
    const PurchaseSourceInfo& SourceInfo() const { return _sourceInfo; }

protected:
    void OnCreate() override { _backButton->OnClick.Add(this, &StoreScreen::CloseScreen); }

private:
    Ref<Button> _backButton;
    StoreTabId _selectedTab = StoreTabId::Deals;
    PurchaseSourceInfo _sourceInfo;
};
